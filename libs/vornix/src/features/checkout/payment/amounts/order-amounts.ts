import { toCents } from "./cents";

/** Amounts of an order or a check, in dollars. */
export interface OrderPriceInfo {
  rawSubTotal?: number;
  discountAmount?: number | null;
  tax?: number | null;
  shipping?: number | null;
  bagFee?: number | null;
  amountAlreadyPaid?: number | null;
  gratuityAlreadyPaid?: number | null;
}

/** Returns the totals in cents. */
export function totalsOf(prices: OrderPriceInfo | null | undefined) {
  const orderAmount = toCents(prices?.rawSubTotal) - toCents(prices?.discountAmount);
  const extras = toCents(prices?.tax) + toCents(prices?.shipping) + toCents(prices?.bagFee);
  const orderTotal = orderAmount + extras;
  const amountPaid = toCents(prices?.amountAlreadyPaid);
  return { orderAmount, orderTotal, amountPaid, remaining: orderTotal - amountPaid };
}

/** Returns the tip in cents. */
export const percentageTip = (tippableAmount: number | null | undefined, percentage: number) =>
  Math.round((toCents(tippableAmount) * percentage) / 100) || 0;
