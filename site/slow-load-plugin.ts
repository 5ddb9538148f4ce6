import type { Plugin } from "vite";

/** By this Vite's builds load each file of code that comes later. */
const helper = "\0vite/preload-helper.js";
const load = "export const __vitePreload =";

/** Has guests told when the code of a page, of a store or of a dialog is late, whoever asks for it. */
export const slowLoadPlugin: Plugin = {
  name: "slow-load",
  apply: "build",
  transform(code, id) {
    if (id !== helper) return;
    if (!code.includes(load)) throw new Error("Vite loads code in another way now");
    return {
      code: `import { tellWhenLate } from "${import.meta.dirname}/start/tell-when-late.ts";
${code.replace(load, "const load =")};
${load} (...file) => tellWhenLate(load(...file));`,
      map: null,
    };
  },
};
