import { toFloat } from "vornix/foundation/conversions";
import { formatWithCommaValue } from "vornix/foundation/prices";

/** "1200 mg" reads "1,200", as its table has it; "Less than 1 g" stays what the server wrote. */
export function factValue(value = ""): string {
  const isNumber = /^\s*-?[\d,]*\.?\d+\s*(%|[a-z]+)?\s*$/i.test(value);
  return isNumber ? (formatWithCommaValue(String(toFloat(value))) ?? "") : value.trim();
}
