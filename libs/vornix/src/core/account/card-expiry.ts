import moment from "moment";
import { digitsOf } from "vornix/foundation/digits";

/** Formats "1229" and "12/2029" as "12/29", and "8/29" as "08/29". */
export function formatExpiry(typed: string): string {
  const [, month, year] = /^(\d\d?)\/(?:20)?(\d\d)$/.exec(typed) ?? [];
  if (month && year) return `${month.padStart(2, "0")}/${year}`;
  const digits = digitsOf(typed).slice(0, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
}

/** A card is valid until the end of its month. */
export function isExpiryValid(expiry: string): boolean {
  const month = moment(expiry, "MM/YY", true);
  return month.isValid() && month.endOf("month").isAfter();
}
