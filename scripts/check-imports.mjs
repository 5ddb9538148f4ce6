/**
 * Keeps the layers of the code apart: fails on an import that goes up the table below, and on a
 * circle of imports that exist at run time (type-only imports may go round). Fails, too, when a
 * collection of names does more than pass names on, or when the library's own code uses one; and
 * when the phones' bundle would hold what only the web site needs, or one of the site's pages draws a
 * widget whose store it lacks.
 */
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";
import { missingStores } from "./lib/missing-stores.mjs";

const library = "libs/vornix/src/";

/** Each folder, and the folders whose code it may import besides its own. */
const layers = {
  [`${library}foundation`]: [],
  [`${library}api`]: ["foundation"],
  [`${library}ui`]: ["foundation"],
  [`${library}theme`]: ["foundation", "ui"],
  [`${library}core`]: ["foundation", "api"],
  [`${library}assets`]: [],
  [`${library}widgets`]: ["foundation", "ui", "theme", "core", "assets"],
  [`${library}features`]: ["foundation", "api", "ui", "theme", "core", "widgets", "assets"],
  platform: ["foundation", "api", "core", "navigation"],
  sandbox: ["foundation", "api"],
};

const importPattern =
  /(?:^|\n)\s*(?:import|export)\s+(type\s+)?(?:[\w*{}\s,$]+?\s+from\s+)?["']([^"']+)["']/g;
const laterImportPattern = /\bimport\(\s*["']([^"']+)["']\s*\)/g;

function* sourceFiles(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sourceFiles(path);
    else if (/\.tsx?$/.test(entry.name)) yield path;
  }
}

const roots = ["libs", "screens", "components", "navigation", "platform", "sandbox", "site"];
const files = new Set(["index.ts", "App.tsx", ...roots.flatMap((root) => [...sourceFiles(root)])]);

function resolve(from, specifier) {
  let base;
  if (specifier.startsWith("vornix/")) base = library + specifier.slice("vornix/".length);
  else if (specifier.startsWith(".")) base = relative(".", join(dirname(from), specifier));
  else return;
  return [".ts", ".tsx", "/index.ts", "/index.tsx"]
    .map((end) => base + end)
    .find((f) => files.has(f));
}

/** The collections of names that the group's own web pages import. */
const isBarrel = (file) =>
  !file.endsWith(".test.ts") &&
  (file.startsWith(`${library}barrels/`) || file === `${library}index.ts`);

/**
 * A name has to be looked up when it is read: whoever takes one doesn't load the others. An import
 * is looked up at once; so are a default export and `export *`, except that of another collection.
 */
function* findBarrelProblems(file, code) {
  const rest = code.replace(
    /\/\*[\s\S]*?\*\/|^export (type )?\{(?!\s*default )[^}]*\} from "[^"]+";$/gm,
    "",
  );
  for (const line of rest.split("\n").filter(Boolean)) {
    const [, passedOn] = line.match(/^export \* from "([^"]+)";$/) ?? [];
    if (!passedOn || !isBarrel(resolve(file, passedOn) ?? ""))
      yield `${file} may only pass on names, one by one: ${line}`;
  }
}

const layerOf = (file) =>
  Object.keys(layers).find((layer) => file.startsWith(`${layer}/`)) ?? file.split("/")[0];
const problems = [];
const graph = new Map();
/** Of each file its code, and what it imports at once or later. */
const modules = new Map();

for (const file of files) {
  const runtime = [];
  const code = readFileSync(file, "utf8");
  if (isBarrel(file)) problems.push(...findBarrelProblems(file, code));
  for (const [, typeOnly, specifier] of code.matchAll(importPattern)) {
    const target = resolve(file, specifier);
    if (!target) continue;
    const [from, to] = [layerOf(file), layerOf(target)];
    const isTest = /\.(test|gallery)\.tsx?$|\/testing\/|\/test-/.test(file);
    const allowed = layers[from] && [
      from,
      ...layers[from].flatMap((name) => [name, library + name]),
    ];
    // The shapes of the services' records are everybody's.
    const isRecordType = typeOnly && to === `${library}api`;
    // The collections stand above all layers, so none may import them.
    if (allowed && !isTest && !isRecordType && !allowed.includes(to))
      problems.push(`${file} may not import ${specifier}`);
    if (!typeOnly) runtime.push(target);
  }
  graph.set(file, runtime);
  const later = [...code.matchAll(laterImportPattern)].map(([, name]) => resolve(file, name));
  modules.set(file, { code, imports: [...runtime, ...later.filter(Boolean)] });
}

const state = new Map();
function visit(file, path) {
  if (state.get(file) === "done") return;
  if (state.get(file) === "open") {
    problems.push(`circle: ${[...path.slice(path.indexOf(file)), file].join(" > ")}`);
    return;
  }
  state.set(file, "open");
  for (const next of graph.get(file) ?? []) visit(next, [...path, file]);
  state.set(file, "done");
}
for (const file of files) visit(file, []);

/** What only the web site needs, and what leads to all of it: phones pack whatever they import. */
const isForWebSite = (file) =>
  isBarrel(file) ||
  file === `${library}theme/theme-registry.ts` ||
  /^site\/|\/((features|widgets)\/([^/]+\/)?web|widgets\/kv|theme\/palettes)\//.test(file);
const packed = new Set(["index.ts"]);
for (const file of packed) {
  for (const next of modules.get(file).imports) {
    if (isForWebSite(next)) problems.push(`${file} brings ${next} into the phones' bundle`);
    else packed.add(next);
  }
}

problems.push(...missingStores(modules));

for (const problem of problems) console.error(problem);
process.exit(problems.length ? 1 : 0);
