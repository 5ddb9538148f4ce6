import { toFloat } from "vornix/foundation/conversions";
import { formatWithCommaValue } from "vornix/foundation/prices";

/** "1200 mg" reads "1,200", as its table has it; "Less than 1 g" stays what the server wrote. */
export function factValue(value: string | number | null | undefined): string {
  const text = String(value ?? "").trim();
  const isNumber = /^-?[\d,]*\.?\d+\s*(%|[a-z]+)?$/i.test(text);
  return isNumber ? (formatWithCommaValue(String(toFloat(text))) ?? "") : text;
}
