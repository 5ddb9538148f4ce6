import type { CheckPayment } from "vornix/api/types/check-types";
import { Logger } from "vornix/foundation/logger";
import { inDollars } from "./in-dollars";
import { PAYMENT_CLASSIFICATION, PAYMENT_OPTIONS_LABEL } from "./payment-options";

export interface ReceiptPayment {
  type?: string;
  amount?: string;
  last4Digits?: string;
}

const labels = new Map<string, string>(
  Object.entries(PAYMENT_CLASSIFICATION).map(([label, code]) => [code, label]),
);
labels.set(PAYMENT_CLASSIFICATION[PAYMENT_OPTIONS_LABEL.CREDIT_CARD], "Credit Card");

/** Returns a payment for the receipt. The amount includes the tip. */
export function receiptPayment(item: CheckPayment): ReceiptPayment {
  const { paymentClassification = "", paymentAccount } = item;
  const amount = inDollars((item.amount?.value ?? 0) + tipOf(item));
  const type = labels.get(paymentClassification);
  if (type) return { type, amount, last4Digits: paymentAccount?.wallet?.panlast4 };
  Logger.log(`A receipt has an unknown kind of payment: ${paymentClassification}`);
  return { amount };
}

export const tipOf = ({ tipAmount }: CheckPayment) => tipAmount?.value ?? 0;
