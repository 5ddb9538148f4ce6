import type { PaymentGroup } from "vornix/api/types/order-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { type Check, findCheck, paidCheck } from "../world/checks";
import { inCents } from "../world/pricing";
import { billOf, sumsOf } from "./table-checks";

interface Search {
  gRecaptchaResponse: string | null;
  /** "YYYY-MM-DD" */
  businessDate: string;
  restaurantNumber: string;
  lastFourDigits: string;
  totalAmount: string;
  paymentClassification: string;
}

const lastDigits = ({ giftCardNumber, paymentCardToken }: PaymentGroup) =>
  (giftCardNumber ?? paymentCardToken ?? "1111").slice(-4);

function receiptOf(call: Call, check: Check) {
  const { opened, bill } = billOf(call, check);
  const payments = bill.paymentItems.paymentItem.map((item, index) => ({
    ...item,
    paymentAccount: { wallet: { panlast4: lastDigits(check.payments[index]) } },
  }));
  return {
    opened,
    receipt: {
      ...bill,
      createDate: opened.format(),
      locationID: { number: check.restaurant },
      orderClassification: "DINE IN",
      paymentItems: { paymentItem: payments },
      totalAdjustmentAmount: { value: sumsOf(check).discount / 100 },
    },
  };
}

type Receipt = ReturnType<typeof receiptOf>["receipt"];
type Payment = Receipt["paymentItems"]["paymentItem"][number];

function findReceipt(call: Call, search: Partial<Search>): Receipt | undefined {
  const { session, world } = call;
  // Creates the sample check if it doesn't exist yet.
  findCheck(world, session.brand, paidCheck);

  /** Guests can enter the total with or without the tip. */
  function isPaidSo({ amount, paymentAccount, paymentClassification, tipAmount }: Payment) {
    const [cents, tip] = [inCents(amount.value), inCents(tipAmount.value)];
    return (
      paymentClassification === search.paymentClassification &&
      paymentAccount.wallet.panlast4 === search.lastFourDigits &&
      [cents, cents + tip].includes(inCents(Number(search.totalAmount)))
    );
  }
  for (const [key, check] of world.checks) {
    const isThere = String(check.restaurant) === search.restaurantNumber;
    if (!isThere || !key.startsWith(`${session.brand} `) || sumsOf(check).balance) continue;
    const { opened, receipt } = receiptOf(call, check);
    const isOfDay = opened.format("YYYY-MM-DD") === search.businessDate;
    if (isOfDay && receipt.paymentItems.paymentItem.some(isPaidSo)) return receipt;
  }
}

export const receiptRoutes: Routes = {
  "PUT RECEIPT_PORTAL_RECEIPT_API": (call) => {
    const search = bodyOf<Search>(call);
    const receipt = search.gRecaptchaResponse ? findReceipt(call, search) : undefined;
    if (receipt) return { response: { receipt } };
    return apiFailure(400, "RE400", "We can't find a receipt with these details.");
  },
};
