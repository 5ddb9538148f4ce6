import type { Plugin } from "vite";

/** Vite's helper for dynamic imports. */
const helper = "\0vite/preload-helper.js";
const load = "export const __vitePreload =";

/** Wraps dynamic imports in `withSlowLoadMessage`, which shows a message if code loads slowly. */
export const slowLoadPlugin: Plugin = {
  name: "slow-load",
  apply: "build",
  transform(code, id) {
    if (id !== helper) return;
    if (!code.includes(load)) throw new Error("Vite loads code in another way now");
    return {
      code: `import { withSlowLoadMessage } from "${import.meta.dirname}/start/slow-load-message.ts";
${code.replace(load, "const load =")};
${load} (...file) => withSlowLoadMessage(load(...file));`,
      map: null,
    };
  },
};
