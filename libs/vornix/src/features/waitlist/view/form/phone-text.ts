import { formatPhoneNumber } from "vornix/foundation/phone";

/** The services write the guest's number as bare digits, and some of them as a number. */
export function phoneText(phoneNumber: string | number): string {
  const text = String(phoneNumber ?? "");
  return /^\d{10}$/.test(text) ? formatPhoneNumber(text) : text;
}
