import { defineConfig } from "vitest/config";
import { define, esbuild, resolve } from "../vite.shared";

export default defineConfig({
  root: import.meta.dirname,
  define,
  esbuild,
  resolve,
  test: {
    include: ["**/*.e2e.ts"],
    globalSetup: ["./server.ts"],
    testTimeout: 60_000,
    hookTimeout: 60_000,
    maxWorkers: 4,
  },
});
