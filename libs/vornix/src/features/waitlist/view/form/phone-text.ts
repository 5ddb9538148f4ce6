import { formatPhoneNumber } from "vornix/foundation/phone";

/** Formats a phone number of ten digits. Other texts stay unchanged. */
export function phoneText(phoneNumber: string | number): string {
  const text = String(phoneNumber ?? "");
  return /^\d{10}$/.test(text) ? formatPhoneNumber(text) : text;
}
