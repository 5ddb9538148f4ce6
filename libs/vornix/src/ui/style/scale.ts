export type Table = Readonly<Record<string, unknown>>;

/** Returns a table's own entry, ignoring inherited properties. */
export function entry(table: Table | undefined, name: string | number): unknown {
  return table && Object.hasOwn(table, name) ? table[name] : undefined;
}

const numeral = /^-?\d*\.?\d+$/;
const points = /^(-?\d*\.?\d+)px$/;

/** Converts a numeric string to a number, and returns other values unchanged. */
export function withoutQuotes<Value>(value: Value): Value | number {
  return typeof value === "string" && numeral.test(value) ? Number(value) : value;
}

/** Parses a length such as "7px". Returns undefined for other values. */
function pointsOf(value: unknown): number | undefined {
  const match = typeof value === "string" && points.exec(value);
  return match ? Number(match[1]) : undefined;
}

/**
 * Looks up a value in a scale. Numbers that aren't in it are points; unknown names return
 * undefined.
 */
export function onScale(scale: Table, given: unknown): number | string | undefined {
  const value = withoutQuotes(given);
  if (typeof value !== "number" && typeof value !== "string") return undefined;
  const step = entry(scale, value);
  if (typeof step === "number" || typeof step === "string") return pointsOf(step) ?? step;
  if (typeof value === "number") return Number.isFinite(value) ? value : undefined;
  return pointsOf(value);
}
