import { ORDER_TYPES } from "vornix/foundation/order-types";

interface TipLimits {
  orderTypeValue?: number | null;
  /** In dollars, as the servers' settings have it. */
  deliveryThreshold?: string | null;
}

/** The most that a guest may type, in dollars. */
const largestTip = ({ orderTypeValue, deliveryThreshold }: TipLimits) =>
  orderTypeValue === ORDER_TYPES.TOGO_DELIVERY ? Number(deliveryThreshold ?? 599) : 999;

/**
 * A tip is typed in cents: 1, 2, 5, 0 make $12.50. Who types the point means dollars. Answers the
 * amount to show, or nothing when the key press has to be refused.
 */
export function readTypedTip(typed: string, limits: TipLimits): string | null {
  if (!typed) return "0.00";
  const dollars = typed.includes(".") ? Number(typed) : Number(typed) / 100;
  const isAmount = /^\d*\.?\d{0,2}$/.test(typed) && !Number.isNaN(dollars);
  if (!isAmount || dollars > largestTip(limits)) return null;
  return dollars.toFixed(2);
}
