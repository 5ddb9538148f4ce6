import { defineConfig } from "vite";
import { define, esbuild, resolve } from "../vite.shared";

export default defineConfig(({ command }) => ({
  root: import.meta.dirname,
  define: { ...define, "process.env": "globalThis.process.env", global: "globalThis" },
  esbuild,
  resolve,
  optimizeDeps: {
    esbuildOptions: { loader: { ".js": "jsx" }, resolveExtensions: resolve.extensions },
  },
  build: {
    outDir: "../dist/preview",
    emptyOutDir: true,
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    commonjsOptions: { transformMixedEsModules: true },
  },
  server: { fs: { allow: [".."] } },
  appType: command === "serve" ? "spa" : undefined,
}));
