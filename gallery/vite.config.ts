import { defineConfig } from "vite";
import { sandboxServices } from "../preview/vite.config";
import { define, esbuild, resolve } from "../vite.shared";

export default defineConfig({
  root: import.meta.dirname,
  publicDir: "../libs/vornix/src/assets/generated/public",
  plugins: [sandboxServices],
  define: { ...define, "process.env": "globalThis.process.env", global: "globalThis" },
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
