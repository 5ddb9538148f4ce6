/** Fields that the services send sometimes as a number and sometimes as a string. */
const mixed = new Set(["latitude", "longitude", "phone", "phoneNumber", "value"]);

/** A replacer for `JSON.stringify` that turns some numbers into strings, and the reverse. */
export function varyNumberFormat(key: string, value: unknown) {
  if (!mixed.has(key) || !isNumeric(value) || !hasOddDigits(value)) return value;
  return typeof value === "number" ? String(value) : Number(value);
}

/** Excludes strings with more than 15 integer digits, which could lose digits as numbers. */
const isNumeric = (value: unknown): value is string | number =>
  typeof value === "number" || (typeof value === "string" && /^-?\d{1,15}(\.\d+)?$/.test(value));

const hasOddDigits = (value: string | number) =>
  [...String(value)].reduce((sum, sign) => sum + (Number(sign) || 0), 0) % 2 === 1;
