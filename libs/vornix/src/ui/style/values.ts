import { colorEntry, literalColor } from "./colors";
import { phoneKeyword } from "./keywords";
import { entry, onScale, withoutQuotes } from "./scale";
import { atBreakpoint, type Setting } from "./setting";
import type { ValueKind } from "./style-keys";
import type { Gradient } from "./style-types";

type Reader = (value: unknown, setting: Setting, property: string) => unknown;

const relative = /^-?[\d.]+%$/;
const isFluid = (value: unknown) =>
  typeof value === "string" && (value === "auto" || relative.test(value));

const size: Reader = (value, { theme }) => {
  if (isFluid(value)) return value;
  // Both remove a size that a lower layer sets.
  if (value === "none" || value === "max-content") return null;
  return onScale(theme.sizes, value);
};

const lineHeight: Reader = (given, { theme }) => {
  if (given === "normal") return null;
  const value = withoutQuotes(given);
  if (typeof value === "number") return value <= 10 ? value * 4 : value;
  return onScale(theme.lineHeights, value);
};

const ofText = new Set(["color", "placeholderTextColor"]);

const color: Reader = (value, { theme }, property) => {
  if (typeof value !== "object") {
    const literal = literalColor(theme.colors, value);
    // Some colours are too pale for text, so the theme has a darker one for it.
    return (ofText.has(property) && colorEntry(theme.colors, `inks.${literal}`)) || literal;
  }
  const gradient = (value as Partial<Gradient>).linearGradient;
  if (!gradient) return undefined;
  const colors = gradient.colors.map((name) => literalColor(theme.colors, name)).filter(Boolean);
  return colors.length > 1 ? { ...gradient, colors } : colors[0];
};

const shadow: Reader = (value, { theme }) =>
  value === "none" ? null : entry(theme.shadows, value as string);

/**
 * On web pages, these two limit a text to one line. On phones, `look.ts` replaces them by
 * `noOfLines`.
 */
const singleLineProps = new Set(["whiteSpace", "textOverflow"]);

const space: Reader = (value, { theme }) => (isFluid(value) ? value : onScale(theme.space, value));

/** CSS properties that accept tokens. */
const cssReaders: Readonly<Record<string, Reader | undefined>> = {
  gridColumnGap: space,
  gridGap: space,
  gridRowGap: space,
  outlineColor: color,
};

function css(value: unknown, setting: Setting, property: string) {
  if (setting.platform !== "web") return singleLineProps.has(property) ? value : undefined;
  const read = cssReaders[property];
  return read ? read(value, setting, property) : value;
}

const readers: Record<ValueKind, Reader> = {
  space,
  size,
  color,
  radius: (value, { theme }) => onScale(theme.radii, value),
  points: (value) => onScale({}, value),
  fontSize: (value, { theme }) => onScale(theme.fontSizes, value),
  lineHeight,
  letterSpacing: (value, { theme }) => onScale(theme.letterSpacings, value),
  fontFamily: (value) => (typeof value === "string" ? value : undefined),
  fontWeight: (value, { theme }) => onScale(theme.fontWeights, value),
  shadow,
  keyword: (value, _setting, property) => phoneKeyword(property, value),
  css,
};

/**
 * Converts the value of a style prop to a native one. Returns `null` if it removes the value of a
 * lower layer, and `undefined` if it sets nothing.
 */
export function readValue(kind: ValueKind, given: unknown, setting: Setting, property: string) {
  const value = property === "transform" ? given : atBreakpoint(given, setting.breakpoint);
  if (value === undefined || value === false) return undefined;
  if (value === null) return null;
  const read = readers[kind](value, setting, property);
  const isCss = setting.platform === "web" && kind !== "color" && typeof value === "string";
  return read === undefined && isCss ? value : read;
}

/**
 * Converts a value of native styles. Returns numbers unchanged, because they aren't steps of a
 * scale.
 */
export function readNativeValue(
  kind: ValueKind,
  value: unknown,
  setting: Setting,
  property: string,
) {
  if (value === null || value === undefined) return undefined;
  if (typeof value === "number" || property === "transform") return value;
  return readValue(kind, value, setting, property);
}
