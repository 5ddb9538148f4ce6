/**
 * The real services write some prices, phone numbers and coordinates as numbers and some as texts,
 * whatever the field. So does the sandbox: by its digits, about every second value takes the other
 * form, always the same one.
 */
const mixed = new Set(["latitude", "longitude", "phone", "phoneNumber", "value"]);

/** For `JSON.stringify`. */
export function inEitherForm(key: string, value: unknown) {
  if (!mixed.has(key) || !isNumeric(value) || !hasOddDigits(value)) return value;
  return typeof value === "number" ? String(value) : Number(value);
}

/** A number of more digits would lose some. */
const isNumeric = (value: unknown): value is string | number =>
  typeof value === "number" || (typeof value === "string" && /^-?\d{1,15}(\.\d+)?$/.test(value));

const hasOddDigits = (value: string | number) =>
  [...String(value)].reduce((sum, sign) => sum + (Number(sign) || 0), 0) % 2 === 1;
