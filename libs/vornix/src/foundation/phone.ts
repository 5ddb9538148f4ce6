import { digitsOf } from "./digits";

/** Ten digits as "(555) 123-4567"; fewer as far as they reach. */
function groupDigits(digits: string): string {
  const [area, exchange, line] = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)];
  return `(${area}) ${exchange}${line && `-${line}`}`;
}

/** The display form of a phone number's last ten digits. */
export function formatPhoneNumber<T extends string | null | undefined>(phone: T): T | string {
  if (!phone) return phone;
  const digits = digitsOf(phone).slice(-10);
  if (digits.length < 3) return digits;
  return digits.length === 3 ? `(${digits})` : groupDigits(digits);
}

/**
 * What a phone field keeps while the guest types; `previous` is the field's value so far. Deleting
 * is never undone, and a pasted number loses its country code.
 */
export function normalizePhoneNumber<T extends string | null | undefined>(
  typed: T,
  previous?: string | null,
): T | string {
  if (!typed) return typed;
  if (previous && typed.length <= previous.length) return /^\d+$/.test(typed) ? previous : typed;
  const digits = digitsOf(typed);
  if (previous != null && digitsOf(previous).length < 9 && digits.length > 10) {
    return groupDigits(digits.slice(-10));
  }
  return digits.length < 4 ? digits : groupDigits(digits);
}
