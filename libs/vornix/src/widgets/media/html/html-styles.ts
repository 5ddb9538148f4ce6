/*
 * Works out which kit styles an HTML element gets. The table holds the defaults by element name,
 * and ownStyle reads what the element sets through its style attribute or older attributes such as
 * align. Unknown fonts and unreadable sizes become undefined, which lets callers fall back to
 * defaults or inherited values. splitStyle then separates what nested text inherits from what
 * belongs to the box.
 */
import { systemFont } from "vornix/ui/style/fonts";
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Element } from "./html-flow";

const heading = (fontSize: number): StyleRecord => ({ fontFamily: "heading", fontSize, mt: 4 });

/** The default styles of HTML elements. */
export const tagLooks: Readonly<Record<string, StyleRecord | undefined>> = {
  a: { color: "backLinkColor", textDecorationLine: "underline" },
  b: { fontWeight: 700 },
  center: { textAlign: "center" },
  del: { textDecorationLine: "line-through" },
  em: { fontStyle: "italic" },
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(14),
  h6: heading(14),
  hr: { bg: "role.line", height: "1px", my: 3 },
  i: { fontStyle: "italic" },
  ol: { mt: 2 },
  p: { mt: 3 },
  s: { textDecorationLine: "line-through" },
  small: { fontSize: 12 },
  strike: { textDecorationLine: "line-through" },
  strong: { fontWeight: 700 },
  sub: { fontSize: 10 },
  sup: { fontSize: 10 },
  td: { flex: 1, pr: 2 },
  th: { flex: 1, fontWeight: 700, pr: 2 },
  tr: { flexDirection: "row", mt: 1 },
  u: { textDecorationLine: "underline" },
  ul: { mt: 2 },
};

/**
 * Factors that turn each CSS unit into points: "12pt" gives 12 * 4 / 3 = 16, and "150%" gives 150
 * * 0.14 = 21. Relative units count from a fixed 14, not from the parent's size.
 */
const sizes: Record<string, number> = { px: 1, pt: 4 / 3, em: 14, rem: 14, "%": 0.14 };

/**
 * A bare number counts as pixels. Words such as "large" and negative sizes don't match the pattern
 * and give undefined.
 */
function readSize(value: string): number | undefined {
  const [, number, unit = "px"] = /^([\d.]+)(px|pt|em|rem|%)?$/.exec(value) ?? [];
  return number ? Math.round(Number(number) * sizes[unit]) : undefined;
}

/** For these names, texts get the system's font. */
const systemNames = new Set(
  ["-apple-system", "Arial", "Helvetica", "Helvetica Neue", "Roboto", "sans-serif", systemFont].map(
    (name) => name.toLowerCase(),
  ),
);

/** Returns the first listed font that is one of the brand's or the system's. */
function readFont(names: string | undefined, fonts: readonly string[]): string | undefined {
  // Names are compared without quotes and case, but the brand's own spelling is returned. A brand
  // font wins over a system font of the same name.
  for (const quoted of names?.split(",") ?? []) {
    const name = quoted.replace(/["']/g, "").trim().toLowerCase();
    const ofBrand = fonts.find((font) => font.toLowerCase() === name);
    if (ofBrand || systemNames.has(name)) return ofBrand ?? systemFont;
  }
  return undefined;
}

type Css = Record<string, string | undefined>;

/**
 * Only the first colon separates name and value; later ones are joined back into the value. If a
 * name occurs twice, the last declaration wins.
 */
function readCss(text = ""): Css {
  const declarations = text.split(";").map((declaration) => {
    const [name, ...value] = declaration.split(":");
    return [name.trim().toLowerCase(), value.join(":").replace("!important", "").trim()];
  });
  return Object.fromEntries(declarations);
}

/** Returns the supported styles that the HTML sets on the element itself. */
export function ownStyle({ attribs }: Element, fonts: readonly string[]): StyleRecord {
  // A CSS declaration goes before the older attribute for the same thing, so the style's color
  // beats the color attribute.
  const css = readCss(attribs.style);
  const style = {
    color: css.color ?? attribs.color,
    backgroundColor: css["background-color"],
    fontFamily: readFont(css["font-family"] ?? attribs.face, fonts),
    fontSize: readSize(css["font-size"] ?? ""),
    fontStyle: css["font-style"],
    fontWeight: css["font-weight"],
    textAlign: css["text-align"] ?? attribs.align,
    textDecorationLine: css["text-decoration"]?.split(" ")[0],
    textTransform: css["text-transform"],
  };
  return style as StyleRecord;
}

/**
 * Matches only the start of a name: "fontSize" and "textAlign" are text styles, but
 * "backgroundColor" belongs to the box.
 */
const isTextStyle = /^(color|textColor|font|letter|line|text)/;

/** Splits a style into text styles, which nested elements inherit, and styles of the box itself. */
export function splitStyle(style: StyleRecord): { textStyle: StyleRecord; box: StyleRecord } {
  // An undefined value must not stay in the result, because spreading it over inherited styles
  // would erase the inherited value.
  const set = Object.entries(style).filter(([, value]) => value !== undefined);
  return {
    textStyle: Object.fromEntries(set.filter(([name]) => isTextStyle.test(name))),
    box: Object.fromEntries(set.filter(([name]) => !isTextStyle.test(name))),
  };
}
