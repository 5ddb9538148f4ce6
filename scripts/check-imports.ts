/**
 * Checks the imports between the layers of the code. Fails if
 * - an import isn't allowed by the table below;
 * - a feature imports another one by a relative path;
 * - a store or a model imports a widget;
 * - a model of the order in progress imports its store;
 * - imports form a circle at run time (type-only imports may);
 * - a barrel does more than re-export names, or the library's own code imports one;
 * - the phones' bundle would contain code that only the web site needs;
 * - a page of the site renders a widget whose store it lacks.
 */
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";
import { type Module, missingStores } from "./lib/missing-stores";

const library = "libs/vornix/src/";

/** Each folder, and the folders whose code it may import besides its own. */
const layers: Record<string, string[]> = {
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

const features = `${library}features`;

/** The folders with the models that the store in `features/ordering` combines. */
const orderModels = [
  "cart/items",
  "cart/times",
  "menu/item",
  "menu/listing",
  "orders/history",
  "restaurants/order-settings",
];

const importPattern =
  /(?:^|\n)\s*(?:import|export)\s+(type\s+)?(?:[\w*{}\s,$]+?\s+from\s+)?["']([^"']+)["']/g;
const dynamicImportPattern = /\bimport\(\s*["']([^"']+)["']\s*\)/g;

function* sourceFiles(folder: string): Generator<string> {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sourceFiles(path);
    else if (/\.tsx?$/.test(entry.name)) yield path;
  }
}

const roots = ["libs", "screens", "components", "navigation", "platform", "sandbox", "site"];
const files = new Set(["index.ts", "App.tsx", ...roots.flatMap((root) => [...sourceFiles(root)])]);

function resolve(from: string, specifier: string) {
  let base: string;
  if (specifier.startsWith("vornix/")) base = library + specifier.slice("vornix/".length);
  else if (specifier.startsWith(".")) base = relative(".", join(dirname(from), specifier));
  else return;
  return [".ts", ".tsx", "/index.ts", "/index.tsx"]
    .map((end) => base + end)
    .find((f) => files.has(f));
}

/** Barrels re-export the names that the group's own web pages import. */
const isBarrel = (file: string) =>
  !file.endsWith(".test.ts") &&
  (file.startsWith(`${library}barrels/`) || file === `${library}index.ts`);

/**
 * Barrels may contain only named re-exports, and `export *` from other barrels. Bundlers can then
 * leave out the names that a page doesn't import.
 */
function* findBarrelProblems(file: string, code: string) {
  const rest = code.replace(
    /\/\*[\s\S]*?\*\/|^export (type )?\{(?!\s*default )[^}]*\} from "[^"]+";$/gm,
    "",
  );
  for (const line of rest.split("\n").filter(Boolean)) {
    const [, reExported] = line.match(/^export \* from "([^"]+)";$/) ?? [];
    if (!reExported || !isBarrel(resolve(file, reExported) ?? ""))
      yield `${file} may only pass on names, one by one: ${line}`;
  }
}

const featureOf = (file: string) => relative(features, file).match(/^([\w-]+)\//)?.[1];

/** Finds relative paths from one feature to another. */
function* findFarPaths(file: string, code: string) {
  for (const [, specifier] of code.matchAll(/\b(?:from|import)\b[\s(]*"(\.[^"]+)"/g)) {
    const target = resolve(file, specifier);
    if (target?.startsWith(features) && featureOf(target) !== featureOf(file))
      yield `${file} must import ${specifier} as vornix/features/…`;
  }
}

const layerOf = (file: string) =>
  Object.keys(layers).find((layer) => file.startsWith(`${layer}/`)) ?? file.split("/")[0];
const problems: string[] = [];
const graph = new Map<string, string[]>();
const modules = new Map<string, Module>();

for (const file of files) {
  const runtime: string[] = [];
  const code = readFileSync(file, "utf8");
  if (isBarrel(file)) problems.push(...findBarrelProblems(file, code));
  if (file.startsWith(features)) problems.push(...findFarPaths(file, code));
  for (const [, typeOnly, specifier] of code.matchAll(importPattern)) {
    const target = resolve(file, specifier);
    if (!target) continue;
    const [from, to] = [layerOf(file), layerOf(target)];
    const isTest = /\.(test|gallery)\.tsx?$|\/testing\/|\/test-/.test(file);
    const allowed = layers[from] && [
      from,
      ...layers[from].flatMap((name) => [name, library + name]),
    ];
    // All layers may import types from `api`.
    const isRecordType = typeOnly && to === `${library}api`;
    // This also rejects imports of barrels, which belong to no layer.
    if (allowed && !isTest && !isRecordType && !allowed.includes(to))
      problems.push(`${file} may not import ${specifier}`);
    const isOrderModel = orderModels.includes(relative(features, dirname(file)));
    if (isOrderModel && !isTest && target.startsWith(`${features}/ordering/`))
      problems.push(`${file} lies below the store of the order, and may not import ${specifier}`);
    if (!typeOnly) runtime.push(target);
  }
  graph.set(file, runtime);
  const later = [...code.matchAll(dynamicImportPattern)].map(([, name]) => resolve(file, name));
  modules.set(file, { code, imports: [...runtime, ...later.filter((path) => path !== undefined)] });
}

const state = new Map<string, "open" | "done">();
function visit(file: string, path: string[]) {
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

/** True for files that don't belong in the phones' bundle. */
const isForWebSite = (file: string) =>
  isBarrel(file) ||
  file === `${library}theme/theme-registry.ts` ||
  /^site\/|\/((features|widgets)\/([^/]+\/)?web|widgets\/kv|theme\/palettes)\//.test(file);
const bundled = new Set(["index.ts"]);
for (const file of bundled) {
  for (const next of modules.get(file)?.imports ?? []) {
    if (isForWebSite(next)) problems.push(`${file} brings ${next} into the phones' bundle`);
    else bundled.add(next);
  }
}

const inStores = new Set(
  ["page-stores", "lazy-stores", "site-stores"].map((name) => `${features}/${name}.ts`),
);
for (const file of inStores) {
  for (const next of modules.get(file)?.imports ?? []) {
    if (next.endsWith(".tsx")) problems.push(`${file} belongs to a store, but imports ${next}`);
    else inStores.add(next);
  }
}

problems.push(...missingStores(modules));

for (const problem of problems) console.error(problem);
process.exit(problems.length ? 1 : 0);
