import type { Rollup } from "vite";

/** The entry modules of each layer, by the ends of their paths. */
type Layers = Readonly<Record<string, readonly string[]>>;

/**
 * Builds one chunk for each layer. A layer contains its entry modules and what they import
 * statically, except for the code of earlier layers.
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
