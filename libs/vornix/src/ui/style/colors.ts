import { processColor } from "react-native";
import { entry, type Table } from "./scale";

/** Looks up a flat token ("themeGrey"), or a step of a scale ("secondary.300"). */
export function colorEntry(colors: Table, name: string): unknown {
  const flat = entry(colors, name);
  if (flat !== undefined) return flat;
  const dot = name.indexOf(".");
  const scale = dot > 0 ? entry(colors, name.slice(0, dot)) : undefined;
  return typeof scale === "object" ? colorEntry(scale as Table, name.slice(dot + 1)) : undefined;
}

/** Resolves a colour's aliases to a literal, or to undefined if there is none. */
export function literalColor(colors: Table, name: unknown): string | undefined {
  let color = name;
  for (let hops = 0; hops < 10 && typeof color === "string"; hops++) {
    const next = colorEntry(colors, color);
    // "red" is both a CSS colour and the name of a scale.
    if (typeof next !== "string") return processColor(color) == null ? undefined : color;
    if (next === color) return color;
    color = next;
  }
  return undefined;
}
