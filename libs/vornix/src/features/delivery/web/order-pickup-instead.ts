import type { Delivery } from "../delivery";

/** Switches to pickup. Does nothing while an earlier switch is still running. */
export function orderPickupInstead(delivery: Delivery) {
  if (!delivery.isDeliverySwitchLoading) void delivery.onOrderPickupPress();
}
