import { defineConfig } from "vite";
import { define, esbuild, resolve } from "../vite.shared";

export default defineConfig({
  root: import.meta.dirname,
  publicDir: "../libs/vornix/src/assets/generated/public",
  define: { ...define, "process.env": "{}", global: "globalThis" },
  esbuild,
  resolve,
  optimizeDeps: {
    esbuildOptions: {
      loader: { ".js": "jsx" },
      resolveExtensions: resolve.extensions,
    },
  },
  server: { fs: { allow: [".."] } },
});
