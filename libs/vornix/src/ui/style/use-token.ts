import { use } from "react";
import { colorEntry, literalColor } from "./colors";
import { elementKinds } from "./element-kind";
import type { Kit } from "./kit";
import { KitContext } from "./kit-context";
import { entry, type Table } from "./scale";

function readToken({ setting }: Kit, path: string, name: string): unknown {
  const { theme } = setting;
  if (path === "colors") {
    const found = colorEntry(theme.colors, name);
    return typeof found === "string" || found === undefined
      ? literalColor(theme.colors, name)
      : found;
  }
  const steps = path.split(".");
  const tables: unknown[] = [theme];
  if (steps[0] === "components") tables.push({ components: Object.fromEntries(looks()) });
  for (const table of tables) {
    const scale = steps.reduce((at, step) => entry(at as Table | undefined, step), table);
    const found = entry(scale as Table | undefined, name);
    if (found !== undefined) return found;
  }
  return undefined;
}

/** The kit's own styles of each element, for names that the theme doesn't have. */
function* looks() {
  for (const [key, { look }] of elementKinds) yield [key, look] as const;
}

/**
 * Reads a raw value of the theme in effect, for what isn't a style prop:
 * `useToken("colors", "themeGrey")`, `useToken<StyleRecord>("components.Text.variants", "title")`.
 * A list of names gives a list of values. What the theme lacks reads as the fallback, else as
 * nothing, which is harmless in a style. Colours come as literals.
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
