/**
 * Fields that the real services write as a number in some responses and as a string in others. The
 * sandbox does the same: the value's digits decide, so each value always has the same form.
 */
const mixed = new Set(["latitude", "longitude", "phone", "phoneNumber", "value"]);

/** A replacer for `JSON.stringify`. */
export function varyNumberFormat(key: string, value: unknown) {
  if (!mixed.has(key) || !isNumeric(value) || !hasOddDigits(value)) return value;
  return typeof value === "number" ? String(value) : Number(value);
}

/** False for strings with more than 15 integer digits, which would lose digits as numbers. */
const isNumeric = (value: unknown): value is string | number =>
  typeof value === "number" || (typeof value === "string" && /^-?\d{1,15}(\.\d+)?$/.test(value));

const hasOddDigits = (value: string | number) =>
  [...String(value)].reduce((sum, sign) => sum + (Number(sign) || 0), 0) % 2 === 1;
