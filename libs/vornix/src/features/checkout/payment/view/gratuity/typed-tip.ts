import { ORDER_TYPES } from "vornix/foundation/order-types";

interface TipLimits {
  orderTypeValue?: number | null;
  /** The highest tip for a to-go delivery, in dollars. A setting of the services. */
  deliveryThreshold?: string | null;
}

/** The highest tip that can be typed, in dollars. */
const largestTip = ({ orderTypeValue, deliveryThreshold }: TipLimits) =>
  orderTypeValue === ORDER_TYPES.TOGO_DELIVERY ? Number(deliveryThreshold ?? 599) : 999;

/**
 * Converts a typed tip to the amount to show. Digits alone are cents: "1250" is $12.50. With a
 * decimal point, the text is in dollars. Returns null if the last key press must be ignored.
 */
export function readTypedTip(typed: string, limits: TipLimits): string | null {
  if (!typed) return "0.00";
  const dollars = typed.includes(".") ? Number(typed) : Number(typed) / 100;
  const isAmount = /^\d*\.?\d{0,2}$/.test(typed) && !Number.isNaN(dollars);
  if (!isAmount || dollars > largestTip(limits)) return null;
  return dollars.toFixed(2);
}
