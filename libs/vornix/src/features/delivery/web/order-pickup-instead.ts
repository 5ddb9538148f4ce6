import type { Delivery } from "../delivery";

/** The guest would rather fetch the order. A second press waits for the first. */
export function orderPickupInstead(delivery: Delivery) {
  if (!delivery.isDeliverySwitchLoading) void delivery.onOrderPickupPress();
}
