import type { PaymentGroup } from "vornix/api/types/order-types";
import { badCards } from "../world/payments";
import { inCents } from "../world/pricing";
import type { World } from "../world/world";

interface Sum {
  amount?: number;
  tipAmount?: number;
}

interface CardPayment extends Sum {
  paymentCardToken?: string;
  creditCardType?: string;
}

/** An entry of the payments that the app sends. Each kind of payment has its own field. */
export interface PaymentEntry {
  inStorePayment?: Sum;
  giftCards?: (Sum & { giftCardNumber: number | string })[];
  creditCards?: CardPayment[];
  wallet?: Sum & { transType?: string };
}

interface Payment extends Required<Sum> {
  group: PaymentGroup;
  lastDigits: string;
}

const digitalWallet = "digitalWalletPayPaymentGroup";

const walletGroups: Record<string, PaymentGroup> = {
  PPP: { paymentMethod: "payPalPaymentGroup", walletType: "PayPal" },
  APP: { paymentMethod: digitalWallet, walletType: "ApplePay" },
  GP: { paymentMethod: digitalWallet, walletType: "GooglePay" },
};

function read(entry: PaymentEntry): Payment[] {
  const payment = (sum: Sum, digits: string | number, group: PaymentGroup): Payment => {
    const { amount = 0, tipAmount = 0 } = sum;
    const lastDigits = String(digits).slice(-4);
    return { amount, tipAmount, lastDigits, group: { amount, tipAmount, ...group } };
  };
  return [
    ...(entry.inStorePayment
      ? [payment(entry.inStorePayment, "", { paymentMethod: "inStorePayment" })]
      : []),
    ...(entry.giftCards ?? []).map((card) =>
      payment(card, card.giftCardNumber, {
        paymentMethod: "giftCard",
        giftCardNumber: String(card.giftCardNumber),
        giftCardType: "Gift Card",
      }),
    ),
    ...(entry.creditCards ?? []).map((card) =>
      payment(card, card.paymentCardToken ?? "", {
        paymentMethod: "creditCard",
        creditCardType: card.creditCardType,
        paymentCardToken: card.paymentCardToken,
      }),
    ),
    ...(entry.wallet
      ? [payment(entry.wallet, "", walletGroups[entry.wallet.transType ?? ""])]
      : []),
  ];
}

export interface Refusal {
  code: string;
  message: string;
}

/**
 * Charges all payments, or returns an error and charges none. `least` and `most` limit their sum
 * without tips, in cents.
 */
export function charge(
  world: World,
  subject: string,
  entries: PaymentEntry[],
  { least = 0, most }: { least?: number; most: number },
): Refusal | { payments: PaymentGroup[]; tip: number } {
  const payments = entries.flatMap(read);
  const sum = payments.reduce((total, { amount }) => total + inCents(amount), 0);
  if (!payments.length || sum < least) {
    return {
      code: "OrderService-Paymt-Incomplete",
      message: "The payment doesn't cover the order.",
    };
  }
  if (sum > most) {
    return { code: "OrderService-Paymt-Unpaid", message: "The payment is larger than the order." };
  }
  const { giftCards, charges } = world.payments;
  for (const { group, lastDigits, amount, tipAmount } of payments) {
    const balance = giftCards.get(group.giftCardNumber ?? "")?.balance ?? 0;
    if (group.giftCardNumber && balance < inCents(amount) + inCents(tipAmount)) {
      return { code: "OrderService-GCPayAuth-Fail", message: "The gift card doesn't cover this." };
    }
    if (group.paymentCardToken && badCards[lastDigits] === "declined") {
      return { code: "OrderService-CCPayAuth-Fail", message: "Your bank declined the card." };
    }
  }
  for (const { group, lastDigits, amount, tipAmount } of payments) {
    const giftCard = giftCards.get(group.giftCardNumber ?? "");
    if (giftCard) giftCard.balance -= inCents(amount) + inCents(tipAmount);
    const method = group.walletType ?? group.paymentMethod ?? "";
    charges.push({ subject, method, lastDigits, amount: inCents(amount), tip: inCents(tipAmount) });
  }
  const tip = payments.reduce((total, { tipAmount }) => total + inCents(tipAmount), 0) / 100;
  return { payments: payments.map(({ group }) => group), tip };
}
