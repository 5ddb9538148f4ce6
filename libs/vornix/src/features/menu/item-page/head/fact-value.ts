import { toFloat } from "vornix/foundation/conversions";
import { formatWithCommaValue } from "vornix/foundation/prices";

/** Formats a nutrition fact: "1200 mg" becomes "1,200", but "Less than 1 g" stays unchanged. */
export function factValue(value: string | number | null | undefined): string {
  const text = String(value ?? "").trim();
  const isNumber = /^-?[\d,]*\.?\d+\s*(%|[a-z]+)?$/i.test(text);
  return isNumber ? (formatWithCommaValue(String(toFloat(text))) ?? "") : text;
}
