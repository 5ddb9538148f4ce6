import { toCents } from "../amounts/cents";
import type { GiftCardEntry } from "../cards/gift-card-entry";
import { lastFour } from "../payloads/card-payments";

type LineKind = "SUBTOTAL" | "DISCOUNT" | "SHIPPING_OPTION" | "TAX" | "LINE_ITEM";

/** One price line in a wallet's sheet. */
export interface SummaryLine {
  label: string;
  kind: LineKind;
  amount: string;
}

/** The prices of an order or a check, in dollars, and the gift cards that pay for it. */
export interface OrderSummary {
  subtotal: number | null | undefined;
  couponDiscount: number | null | undefined;
  shipping: number | null | undefined;
  tax: number | null | undefined;
  gratuity: number;
  giftCards: GiftCardEntry[];
}

/** Formats an amount for the wallets, which expect a text with two decimals. */
export const priceText = (dollars: number | null | undefined) =>
  (toCents(dollars) / 100).toFixed(2);

export function summaryLines(order: OrderSummary): SummaryLine[] {
  const line = (label: string, kind: LineKind, dollars: number | null | undefined) => ({
    label,
    kind,
    amount: priceText(dollars),
  });
  return [
    line("Subtotal", "SUBTOTAL", order.subtotal),
    ...(order.couponDiscount ? [line("Coupon Discount", "DISCOUNT", order.couponDiscount)] : []),
    ...(order.shipping ? [line("Delivery", "SHIPPING_OPTION", order.shipping)] : []),
    line("Taxes", "TAX", order.tax),
    line("Gratuity", "LINE_ITEM", order.gratuity),
    ...order.giftCards.map(({ card, amountUsed }) => {
      const label = `Gift Card Ending With ${lastFour(card.giftCardNumber)}`;
      return { label, kind: "DISCOUNT" as const, amount: `-${priceText(amountUsed)}` };
    }),
  ];
}
