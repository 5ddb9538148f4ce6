import { digitsOf } from "./digits";

/** Formats ten digits as "(555) 123-4567", and fewer digits as the start of this. */
function groupDigits(digits: string): string {
  const [area, exchange, line] = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)];
  return `(${area}) ${exchange}${line && `-${line}`}`;
}

/** Formats the last ten digits of a phone number, as "(555) 123-4567". */
export function formatPhoneNumber<T extends string | number | null | undefined>(phone: T) {
  if (phone === null || phone === undefined) return phone as Exclude<T, string | number>;
  const digits = digitsOf(phone).slice(-10);
  if (digits.length < 3) return digits;
  return digits.length === 3 ? `(${digits})` : groupDigits(digits);
}

type Phones = readonly { type?: string; phoneNumber?: string }[];

/**
 * Returns a restaurant's first phone number, formatted. Uses the next one if the first is missing.
 */
export function numberToCall(phones: Phones | null | undefined): string {
  for (const wanted of ["Primary", "Secondary", "Third"]) {
    const phone = phones?.find(({ type }) => type === wanted);
    if (phone) return formatPhoneNumber(phone.phoneNumber) ?? "";
  }
  return "";
}

/**
 * Formats a phone number while the guest types. `previous` is the field's value so far. Without it,
 * a country code isn't removed.
 */
export function normalizePhoneNumber<T extends string | null | undefined>(
  typed: T,
  previous?: string | null,
): T | string {
  if (!typed) return typed;
  const digits = digitsOf(typed);
  const before = digitsOf(previous ?? "");
  const isBare = digits === typed;
  if (previous && typed.length <= previous.length) {
    const isLastDigitMissing = before.length === 10 && digits === before.slice(0, 9);
    if (isBare && isLastDigitMissing) return previous;
    const isDeletion = digits.length < 10 || digits === before;
    if (!isBare && isDeletion) return typed;
  }
  const hasCountryCode =
    previous != null &&
    digits.length > 10 &&
    (isBare || before.length < 9 || digits.startsWith("1"));
  const number = hasCountryCode ? digits.slice(-10) : digits;
  return number.length < 4 ? number : groupDigits(number);
}
