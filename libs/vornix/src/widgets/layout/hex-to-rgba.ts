const fallback = "rgba(168, 173, 0, 0.2)";

/** Adds an opacity to a colour of three or six hexadecimal digits. */
export function hexToRgba<Value extends string | null | undefined>(
  color: Value,
  opacity: number,
): Value | string {
  if (!color) return color;
  if (typeof color !== "string") return fallback;
  const digits = color.replace("#", "");
  const long = digits.length === 3 ? digits.replace(/./g, "$&$&") : digits;
  const parts = [0, 2, 4].map((start) => Number.parseInt(long.slice(start, start + 2), 16));
  return parts.some(Number.isNaN) ? fallback : `rgba(${parts.join(", ")}, ${opacity})`;
}
