import { Platform } from "react-native";
import { chooseFont } from "./fonts";
import type { Setting } from "./setting";

type Values = Record<string, unknown>;

/** The type of an element's native element. */
export type Surface = "view" | "text" | "image";

const edges = ["Top", "Right", "Bottom", "Left"];
const groups: readonly [whole: string, parts: readonly string[]][] = [
  ["margin", edges.map((edge) => `margin${edge}`)],
  ["padding", edges.map((edge) => `padding${edge}`)],
  ["borderWidth", edges.map((edge) => `border${edge}Width`)],
  ["borderColor", edges.map((edge) => `border${edge}Color`)],
  [
    "borderRadius",
    ["TopLeft", "TopRight", "BottomLeft", "BottomRight"].map((corner) => `border${corner}Radius`),
  ],
];

const isTextOnly = /^(color|font|letter|line|text|user)/;

/** Colours that aren't native styles. Elements read them from `colors`. */
const propColors = [
  "fill",
  "stroke",
  "startColor",
  "endColor",
  "thumbColor",
  "onTrackColor",
  "offTrackColor",
  "placeholderTextColor",
];

/** Merges four equal sides into one property, such as `margin`. */
function joinSides(style: Values) {
  for (const [whole, parts] of groups) {
    const first = style[parts[0]];
    if (first === undefined || parts.some((part) => style[part] !== first)) continue;
    for (const part of parts) delete style[part];
    style[whole] = first;
  }
}

function finishText(style: Values, setting: Setting) {
  const { fontFamily, fontWeight, fontStyle, ...rest } = style;
  const weight = typeof fontWeight === "number" ? fontWeight : 400;
  const finished: Values = {
    ...rest,
    ...chooseFont(fontFamily as string | undefined, weight, fontStyle === "italic", setting),
  };
  const { fontSize, lineHeight } = finished;
  // A line height below the font size would cut off letters.
  if (typeof fontSize === "number" && typeof lineHeight === "number" && lineHeight < fontSize)
    finished.lineHeight = fontSize;
  return finished;
}

/**
 * Extends the box of a text with a line limit by a point, because browsers would cut off the tails
 * of "g" and "y". A negative margin keeps the layout unchanged.
 */
function keepDescenders(style: Values) {
  const { marginBottom = 0, paddingBottom = 0 } = style;
  if (typeof marginBottom !== "number" || typeof paddingBottom !== "number") return;
  Object.assign(style, { marginBottom: marginBottom - 1, paddingBottom: paddingBottom + 1 });
}

/** Converts the merged layers to the style of a native element. */
export function finishStyle(
  layered: Values,
  surface: Surface,
  setting: Setting,
  hasLimit = false,
): Values {
  const { shadow, whiteSpace, textOverflow, ...own } = layered;
  const all: Values = { ...(shadow as object | null), ...own };
  if (setting.platform === "web") Object.assign(all, { whiteSpace, textOverflow });
  let style: Values = {};
  for (const name in all) {
    const isDrawn = !propColors.includes(name) && (surface === "text" || !isTextOnly.test(name));
    if (isDrawn && all[name] != null) style[name] = all[name];
  }
  if (surface === "text") style = finishText(style, setting);
  if (hasLimit && surface === "text" && Platform.OS === "web") keepDescenders(style);
  joinSides(style);
  return style;
}

export type ElementColors = Partial<Record<string, string>>;

/** Returns colours that are passed on as props, such as those of a switch or an icon. */
export function findColors(layered: Values): ElementColors {
  const colors: ElementColors = {};
  for (const name of ["color", ...propColors]) {
    const color = layered[name];
    if (typeof color === "string") colors[name] = color;
  }
  return colors;
}
