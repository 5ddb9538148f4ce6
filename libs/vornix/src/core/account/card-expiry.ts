import moment from "moment";
import { digitsOf } from "./card-numbers";

/** "1229" becomes "12/29", since the number pad has no slash. */
export function formatExpiry(typed: string): string {
  const digits = digitsOf(typed).slice(0, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
}

/** A card can be used to the end of its month. */
export function isExpiryValid(expiry: string): boolean {
  const month = moment(expiry, "MM/YY", true);
  return month.isValid() && month.endOf("month").isAfter();
}
