import type { PickupMethod } from "vornix/foundation/payment-flow";

/** The group's own pages use these members. */
export interface PickupMethodModelInterface {
  pickupMethod: PickupMethod | undefined;
}
