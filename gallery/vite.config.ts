import { defineConfig } from "vite";
import { define, esbuild, resolve } from "../libs/vornix/vite.mjs";
import { mapWorker } from "../preview/map-worker";
import { pictures } from "../preview/pictures";
import { sandboxServices } from "../preview/vite.config";

export default defineConfig({
  root: import.meta.dirname,
  publicDir: false,
  plugins: [sandboxServices, pictures, mapWorker],
  define: { ...define, "process.env": "globalThis.process.env", global: "globalThis" },
  esbuild,
  resolve,
  optimizeDeps: {
    // Lets Vite bundle packages in advance. Otherwise, it would reload the page when it finds a new
    // one, which spoils screenshots.
    entries: ["main.tsx", "stage.tsx", "../{libs,components,screens}/**/*.gallery.tsx"],
    esbuildOptions: {
      loader: { ".js": "jsx" },
      resolveExtensions: resolve.extensions,
    },
  },
  server: { fs: { allow: [".."] } },
});
