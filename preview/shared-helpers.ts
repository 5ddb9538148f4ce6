import { type Plugin, transformWithEsbuild } from "vite";
import { esbuild } from "../libs/vornix/vite.mjs";

const sharedFile = "\0decorator-helpers";

/** A class that makes esbuild add its helpers for decorators. */
const sample =
  "class Sample { @seen accessor one = 1; @seen two() {} @seen get three() { return 3; } }";

/** One helper, as esbuild writes it at the beginning of a file. */
const helper = /^var (__\w+) = .*\n(?:[ }].*\n)*/gm;

const helpersOfSample = transformWithEsbuild(sample, "sample.ts", esbuild).then(
  ({ code }) => new Map([...code.matchAll(helper)].map(([text, name]) => [name, text])),
);

/**
 * Moves esbuild's helpers for decorators into a shared module. Without this, each file with
 * decorators contains a copy.
 */
export const sharedHelpers: Plugin = {
  name: "shared-helpers",
  apply: "build",
  resolveId: (id) => (id === sharedFile ? id : undefined),
  async load(id) {
    if (id !== sharedFile) return;
    const helpers = await helpersOfSample;
    return `${[...helpers.values()].join("")}export { ${[...helpers.keys()].join(", ")} };`;
  },
  async transform(code, id) {
    if (id === sharedFile || !code.includes("__decorateElement")) return;
    const helpers = await helpersOfSample;
    const taken: string[] = [];
    const rest = code.replace(helper, (text, name) => {
      if (!helpers.has(name)) return text;
      taken.push(name);
      return "";
    });
    return { code: `import { ${taken.join(", ")} } from "${sharedFile}";\n${rest}`, map: null };
  },
};
