import type { HtmlTagDescriptor, Plugin, Rollup } from "vite";

/** The chunks of the given modules, and all chunks that they import statically. */
function startChunks(bundle: Rollup.OutputBundle, steps: readonly string[]) {
  const found = new Set<Rollup.OutputChunk>();
  const add = (chunk: Rollup.OutputAsset | Rollup.OutputChunk) => {
    if (chunk?.type !== "chunk" || found.has(chunk)) return;
    found.add(chunk);
    for (const file of chunk.imports) add(bundle[file]);
  };
  for (const chunk of Object.values(bundle)) {
    const modules = chunk.type === "chunk" ? chunk.moduleIds : [];
    if (modules.some((id) => steps.some((step) => id.endsWith(step)))) add(chunk);
  }
  return [...found];
}

/**
 * Preloads the code of a page's start, and asks the browser to compile its functions in advance.
 * `steps` and `last` name the entry modules by the ends of their paths. Code that only `last` needs
 * loads with a low priority.
 */
export const quickStart = (steps: readonly string[], last: readonly string[] = []): Plugin => ({
  name: "quick-start",
  generateBundle: {
    order: "post",
    handler(_, bundle) {
      for (const chunk of startChunks(bundle, [...steps, ...last])) {
        chunk.code = `//# allFunctionsCalledOnLoad\n${chunk.code}`;
      }
    },
  },
  transformIndexHtml: {
    order: "post",
    handler(_, { bundle = {} }) {
      const first = startChunks(bundle, steps);
      const chunks = [...new Set([...first, ...startChunks(bundle, last)])];
      const styles = chunks.flatMap((chunk) => [...(chunk.viteMetadata?.importedCss ?? [])]);
      const link = (rel: string, file: string, more = {}): HtmlTagDescriptor => ({
        tag: "link",
        injectTo: "head",
        attrs: { rel, crossorigin: true, href: `/${file}`, ...more },
      });
      const priorityOf = (chunk: Rollup.OutputChunk) =>
        first.includes(chunk) ? {} : { fetchpriority: "low" };
      return [
        ...chunks.map((chunk) => link("modulepreload", chunk.fileName, priorityOf(chunk))),
        ...styles.map((file) => link("stylesheet", file)),
      ];
    },
  },
});
