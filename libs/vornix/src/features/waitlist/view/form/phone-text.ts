import { formatPhoneNumber } from "vornix/foundation/phone";

/** Formats the phone number, which the services send as digits, sometimes as a number. */
export function phoneText(phoneNumber: string | number): string {
  const text = String(phoneNumber ?? "");
  return /^\d{10}$/.test(text) ? formatPhoneNumber(text) : text;
}
