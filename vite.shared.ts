import { fileURLToPath } from "node:url";

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));

export const resolve = {
  alias: [
    { find: /^vornix\/(.*)$/, replacement: `${path("./libs/vornix/src")}/$1` },
    { find: /^react-native$/, replacement: "react-native-web" },
    { find: /^react-native\/Libraries\/.*$/, replacement: path("./scripts/stubs/empty.ts") },
  ],
  extensions: [".web.tsx", ".web.ts", ".web.mjs", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"],
};

/** Compiles the stores' decorators, because browsers don't support them yet. */
export const esbuild = { target: "es2022" } as const;

export const define = { __DEV__: "true" };
