import type { Rollup } from "vite";

/** What belongs to a layer: the modules that it begins with, by the ends of their paths. */
type Layers = Readonly<Record<string, readonly string[]>>;

/**
 * Joins the code by the order in which pages need it. A layer holds what its beginnings import and
 * no layer above it does, so each comes as one file and none brings code that can wait for the
 * next. What belongs to no layer is left to the bundler.
 */
export function chunksByLayer(layers: Layers): Rollup.GetManualChunk {
  let chunks: Map<string, string> | undefined;
  return (id, graph) => {
    chunks ??= layModules(layers, graph);
    return chunks.get(id);
  };
}

function layModules(layers: Layers, { getModuleIds, getModuleInfo }: Rollup.ManualChunkMeta) {
  const chunks = new Map<string, string>();
  const ids = [...getModuleIds()];
  for (const [layer, beginnings] of Object.entries(layers)) {
    const missing = beginnings.find((end) => !ids.some((id) => id.endsWith(end)));
    if (missing)
      throw new Error(`The layer "${layer}" names ${missing}, which isn't in the build.`);
    const reached = ids.filter((id) => beginnings.some((end) => id.endsWith(end)));
    for (const id of reached) {
      if (chunks.has(id)) continue;
      chunks.set(id, layer);
      reached.push(...(getModuleInfo(id)?.importedIds ?? []));
    }
  }
  return chunks;
}
