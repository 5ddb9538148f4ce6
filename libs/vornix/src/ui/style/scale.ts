export type Table = Readonly<Record<string, unknown>>;

/** Reads a table's own entry, never what every object inherits. */
export function entry(table: Table | undefined, name: string | number): unknown {
  return table && Object.hasOwn(table, name) ? table[name] : undefined;
}

const numeral = /^-?\d*\.?\d+$/;
const points = /^(-?\d*\.?\d+)px$/;

/** A numeral in quotes is the number; anything else stays what it is. */
export function withoutQuotes<Value>(value: Value): Value | number {
  return typeof value === "string" && numeral.test(value) ? Number(value) : value;
}

/** The points of a text such as "7px", which never count as steps of a scale. */
function pointsOf(value: unknown): number | undefined {
  const match = typeof value === "string" && points.exec(value);
  return match ? Number(match[1]) : undefined;
}

/** Looks a value up in a scale. Numbers that it lacks are points; unknown names are nothing. */
export function onScale(scale: Table, given: unknown): number | string | undefined {
  const value = withoutQuotes(given);
  if (typeof value !== "number" && typeof value !== "string") return undefined;
  const step = entry(scale, value);
  if (typeof step === "number" || typeof step === "string") return pointsOf(step) ?? step;
  if (typeof value === "number") return Number.isFinite(value) ? value : undefined;
  return pointsOf(value);
}
