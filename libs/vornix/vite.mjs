/** Vite's settings for the library. The group's own pages import this file as `vornix/vite`. */
import { fileURLToPath } from "node:url";

const path = (relative) => fileURLToPath(new URL(relative, import.meta.url));

export const resolve = {
  alias: [
    { find: /^vornix(?=\/|$)/, replacement: path("./src") },
    { find: /^react-native$/, replacement: "react-native-web" },
    { find: /^react-native\/Libraries\/.*$/, replacement: path("../../scripts/stubs/empty.ts") },
  ],
  extensions: [".web.tsx", ".web.ts", ".web.mjs", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"],
};

/** Compiles the stores' decorators, because browsers don't support them yet. */
export const esbuild = { target: "es2022" };

export const define = { __DEV__: "true" };

/** Barrels have no side effects, so the bundler can leave out what isn't imported from them. */
export const treeshake = {
  moduleSideEffects: (id) => !/vornix\/src\/(barrels\/|index\.ts$)/.test(id),
};

/**
 * Vite's plugin for the group's own pages. `docs/own-pages.md` lists the settings. Without any, the
 * page sets `process.env` itself.
 */
export const vornix = (settings) => ({
  name: "vornix",
  config: () => ({
    define: {
      __DEV__: "false",
      global: "globalThis",
      "process.env": settings ? JSON.stringify(settings) : "globalThis.process.env",
    },
    resolve,
    esbuild: { ...esbuild, jsx: "automatic" },
    build: { commonjsOptions: { transformMixedEsModules: true }, rollupOptions: { treeshake } },
  }),
});
