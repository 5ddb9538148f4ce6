import { use } from "react";
import { colorEntry, literalColor } from "./colors";
import { elementKinds } from "./element-kind";
import type { Kit } from "./kit";
import { KitContext } from "./kit-context";
import { entry, type Table } from "./scale";

/** Returns the tables at a path: the theme's, and for elements also the kit's defaults. */
function tablesAt(theme: Kit["setting"]["theme"], path: string): unknown[] {
  const [section, ...steps] = path.split(".");
  const follow = (from: unknown) =>
    steps.reduce((table, step) => entry(table as Table | undefined, step), from);
  const own = follow(entry(theme, section));
  if (section !== "components") return [own];
  const [key, part] = steps;
  return [own, entry(elementKinds.get(key)?.look as Table | undefined, part)];
}

function readToken({ setting: { theme } }: Kit, path: string, name: string): unknown {
  if (path === "colors") {
    const found = colorEntry(theme.colors, name);
    const isColor = typeof found === "string" || found === undefined;
    return isColor ? literalColor(theme.colors, name) : found;
  }
  for (const table of tablesAt(theme, path)) {
    const found = entry(table as Table | undefined, name);
    if (found !== undefined) return found;
  }
  return undefined;
}

/**
 * Returns a raw value of the theme, for use outside style props: `useToken("colors", "themeGrey")`,
 * `useToken<StyleRecord>("components.Text.variants", "title")`. A list of names returns a list of
 * values. Returns the fallback or undefined if the theme lacks the name. Colours are resolved to
 * literals.
 */
export function useToken<Value = string>(
  path: string,
  name: string,
  fallback?: Value,
): Value | undefined;
export function useToken<Value = string>(
  path: string,
  names: readonly string[],
  fallback?: Value,
): (Value | undefined)[];
export function useToken(path: string, names: string | readonly string[], fallback?: unknown) {
  const kit = use(KitContext);
  const read = (name: string) => readToken(kit, path, name) ?? fallback;
  return typeof names === "string" ? read(names) : names.map(read);
}
