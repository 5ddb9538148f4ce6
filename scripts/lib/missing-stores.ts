/** A file's code, and the files that it imports, at once or later. */
export interface Module {
  code: string;
  imports: string[];
}
type Modules = ReadonlyMap<string, Module>;

/** Files that any page can render, whatever stores it has. */
const onEveryPage = [
  "site/frame/notices.tsx",
  "libs/vornix/src/features/header/web/common-header.tsx",
];

/** Finds hooks that throw if their store is missing, such as `useMenuList()`. */
const hookPattern =
  /const (?:\{ (\w+) \} = useStore|(payment) = useScreenPayment)\(\);\s+if \(!\1\2\) throw/g;

/**
 * Finds pages of the web site that render a widget whose store they lack. Skips files that check
 * whether the store exists (`menuList?.isCartShown && <Cart />`).
 */
export function* missingStores(modules: Modules) {
  const users = new Map([...modules.keys()].map((file) => [file, [] as string[]]));
  for (const [file, { imports }] of modules) {
    for (const imported of imports) users.get(imported)?.push(file);
  }
  const pages = pagesOf(modules);
  for (const [page, { key, stores }] of pages)
    if (stores === undefined) yield `core/screen-keys.ts has no key ${key} for ${page}`;

  for (const [hook, { code }] of modules) {
    for (const [, named, payment] of code.matchAll(hookPattern)) {
      const store = named ?? "orderPayment";
      const mayBeMissing = new RegExp(`\\b${named ?? payment}(\\?\\.| &&)`);
      const isCareful = (file: string) => mayBeMissing.test(modules.get(file)?.code ?? "");
      for (const widget of users.get(hook) ?? []) {
        // Follows the imports from the widget up to the pages that render it.
        const ways = new Map([[widget, widget]]);
        for (const [file, way] of ways) {
          if (isCareful(file)) continue;
          const { key, stores } = pages.get(file) ?? {};
          if (stores && !stores.includes(store)) yield `${key} makes no ${store} for ${way}`;
          for (const user of users.get(file) ?? []) {
            if (!ways.has(user)) ways.set(user, `${user} > ${way.split("/").at(-1)}`);
          }
        }
      }
    }
  }
}

/** Returns the file of each page, with its screen key and the stores of that key. */
function pagesOf(modules: Modules) {
  const keys = modules.get("libs/vornix/src/core/screen-keys.ts")?.code ?? "";
  const storesOf = (key: string) =>
    keys.match(new RegExp(`^  ${key}: \\[(.*?)\\],$`, "ms"))?.[1].match(/\w+/g);
  const pages = new Map<string, { key: string; stores?: string[] | null }>(
    onEveryPage.map((file) => [file, { key: "The frame", stores: [] }]),
  );
  for (const [file, { code, imports }] of modules) {
    if (!file.startsWith("site/routes/")) continue;
    for (const [, key, path] of code.matchAll(/\bpage\(\s*"(\w+)",.*?import\(\s*"([^"]+)"/gs)) {
      const page = imports.find((imported) =>
        imported.endsWith(`${path.replace("vornix", "")}.tsx`),
      );
      pages.set(page ?? path, { key, stores: storesOf(key) });
    }
  }
  return pages;
}
