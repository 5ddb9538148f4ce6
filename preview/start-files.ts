import type { Rollup } from "vite";

type Files = Record<string, readonly string[]>;

/** The file of each module of the app's own that the start needs. */
function sortModules(files: Files, { getModuleIds, getModuleInfo }: Rollup.ManualChunkMeta) {
  const fileOf = new Map<string, string>();
  const add = (id: string, file: string) => {
    if (fileOf.has(id) || id.includes("/node_modules/")) return;
    fileOf.set(id, file);
    for (const imported of getModuleInfo(id)?.importedIds ?? []) add(imported, file);
  };
  const ids = [...getModuleIds()];
  for (const [file, beginnings] of Object.entries(files)) {
    for (const id of ids) if (beginnings.some((path) => id.endsWith(path))) add(id, file);
  }
  return fileOf;
}

/**
 * Packs the code that the start needs into few files. Left to itself, Rollup cuts it into dozens by
 * who else needs which part, and each of them takes the browser time. A file is given by the modules
 * with which it begins; what several need comes with the first of them.
 */
export function startFiles(files: Files): Rollup.GetManualChunk {
  let fileOf: Map<string, string> | undefined;
  return (id, meta) => {
    fileOf ??= sortModules(files, meta);
    return fileOf.get(id);
  };
}
