import { useStore } from "vornix/core/use-store";
import type { Delivery } from "../delivery";

/** Returns the delivery store. Throws on pages that don't have it. */
export function useDelivery(): Delivery {
  const { delivery } = useStore();
  if (!delivery) throw new Error("This widget needs the delivery's store");
  return delivery;
}
