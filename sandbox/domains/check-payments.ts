import { type Check, withoutHyphens } from "../world/checks";
import { inCents } from "../world/pricing";
import type { World } from "../world/world";
import { charge, type PaymentEntry, type Refusal } from "./charge";

interface Sum {
  amount?: number;
}

const sumOf = ({ giftCards = [], creditCards = [], wallet }: PaymentEntry) =>
  [...giftCards, ...creditCards, ...(wallet ? [wallet] : [])].reduce(
    (sum, { amount = 0 }: Sum) => sum + inCents(amount),
    0,
  );

/** Splits an entry into one entry for each card or wallet. */
const singles = ({ giftCards = [], creditCards = [], ...rest }: PaymentEntry): PaymentEntry[] => [
  ...giftCards.map((card) => ({ giftCards: [card] })),
  ...creditCards.map((card) => ({ creditCards: [card] })),
  ...(rest.wallet ? [rest] : []),
];

const methods: Record<string, string> = {
  APP: "APPLE_PAY",
  GP: "GOOGLE_PAY",
  PPP: "PAYPAL",
};

const errorOf = ({ giftCards, creditCards, wallet }: PaymentEntry, { code, message }: Refusal) => ({
  paymentMethod: giftCards
    ? "GIFT_CARD"
    : creditCards
      ? "CREDIT_CARD"
      : methods[wallet?.transType ?? ""],
  paymentLast4: String(
    giftCards?.[0].giftCardNumber ?? creditCards?.[0].paymentCardToken ?? "",
  ).slice(-4),
  cardType: creditCards?.[0].creditCardType,
  reasonCode: code,
  reasonDescription: message,
});

/**
 * Charges each payment of a check separately, and returns the errors. Returns null if the payments
 * exceed the balance, which is in cents.
 */
export function takePayments(world: World, check: Check, entries: PaymentEntry[], balance: number) {
  if (entries.reduce((sum, entry) => sum + sumOf(entry), 0) > balance) return null;
  return entries.flatMap(singles).flatMap((entry) => {
    const paid = charge(world, `check ${check.code}`, [entry], { most: balance });
    if ("code" in paid) return [errorOf(entry, paid)];
    check.payments = [...check.payments, ...paid.payments];
    return [];
  });
}

/**
 * Returns the error that a test code stands for. The typed code 100200900428 gives "PS428", and the
 * scanned code table0014failsMP415 gives "MP415".
 */
export function refusalOf(typed: string): string | null {
  const code = withoutHyphens(typed);
  const [, number] = /^100200900(\d{3})$/.exec(code) ?? [];
  const [, scanned] = /fails([A-Z]{2}\d{3})$/.exec(code) ?? [];
  return number ? `PS${number}` : (scanned ?? null);
}
