import { defineConfig } from "vitest/config";
import { define, esbuild, resolve } from "../libs/vornix/vite.mjs";
import { chromium } from "../scripts/lib/chromium.mjs";

// The time zone of the simulated phones and of the restaurants near them.
process.env.TZ = "America/New_York";
process.env.CHROMIUM_PATH = chromium();

export default defineConfig({
  root: import.meta.dirname,
  define,
  esbuild,
  resolve,
  test: {
    include: ["**/*.e2e.ts"],
    globalSetup: ["./server.ts"],
    setupFiles: ["./same-clock.ts"],
    // Each step has its own timeout; this one only ends tests that hang.
    testTimeout: 180_000,
    hookTimeout: 60_000,
    // As long as the timeout of the browser's steps.
    expect: { poll: { timeout: 30_000 } },
    maxWorkers: 4,
  },
});
