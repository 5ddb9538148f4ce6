/** Parses an integer: "12px" becomes 12, "abc" NaN. Falsy values, even 0, become the fallback. */
export function toInteger(value: unknown): number | undefined;
export function toInteger<F>(value: unknown, fallback: F): number | F;
export function toInteger(value: unknown, fallback?: unknown): unknown {
  return value ? Number.parseInt(String(value), 10) : fallback;
}

/**
 * Parses a price: "$1,234.50" becomes 1234.5. Returns the fallback for anything but a non-empty
 * string.
 */
export function toFloat(value: unknown): number | undefined;
export function toFloat<F>(value: unknown, fallback: F): number | F;
export function toFloat(value: unknown, fallback?: unknown): unknown {
  if (!value || typeof value !== "string") return fallback;
  return Number.parseFloat(value.replace(/[^\d.eE+-]/g, ""));
}

/** Returns a finite number, also from a numeric string such as "12.50". */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === "string" && value.trim() ? Number(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : undefined;
}

/** Returns true for "true" in capital or small letters, and false for other strings. */
export function toBoolean(value: unknown): boolean | undefined;
export function toBoolean<F>(value: unknown, fallback: F): boolean | F;
export function toBoolean(value: unknown, fallback?: unknown): unknown {
  if (typeof value === "boolean") return value;
  return typeof value === "string" ? value.toLowerCase() === "true" : fallback;
}

/**
 * Converts a value to a string, as JSON if possible. Returns strings and falsy values unchanged.
 */
export function convertToString<T>(value: T): T | string {
  if (!value || typeof value === "string") return value;
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

/** Parses a JSON text. Returns the trimmed text if it isn't valid JSON. */
export function convertFromString(value: unknown): unknown {
  if (!value || typeof value !== "string") return value;
  const text = value.trim();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Splits a text at commas. Returns lists unchanged. */
export function toStringArray(value: string | string[] | null | undefined): string[] | null {
  if (!value) return null;
  return Array.isArray(value) ? value : value.split(",");
}

/** Returns a query value as one text. Joins the items of a list. */
export function getStringVal<T>(value: T | readonly string[]): T | string | null {
  if (!value) return null;
  if (Array.isArray(value)) return value.length > 0 ? value.join("") : null;
  return value as T;
}

/** Whether a query value, or its first item, is "true" or "1". */
export function getBooleanVal(value: unknown): boolean | null {
  if (!value) return null;
  const first = Array.isArray(value) ? value[0] : value;
  return first === "true" || first === "1";
}

/** Parses whole pixels: "12px" and "12.5px" both become 12. */
export const extractNumberFromPixels = (text: string): number =>
  Number.parseInt(text.replace("px", ""), 10);

/** Rounds a number above 0 to the given number of decimals. Returns any other value unchanged. */
export const roundTo = <T>(value: T, decimals: number): T | number =>
  typeof value === "number" && value > 0 ? Number(value.toFixed(decimals)) : value;
