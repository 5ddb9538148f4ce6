import { useStore } from "vornix/core/use-store";
import type { Delivery } from "../delivery";

/** The delivery's store, for pages that only show once it stands: the app makes it at its start. */
export function useDelivery(): Delivery {
  const { delivery } = useStore();
  if (!delivery) throw new Error("This widget needs the delivery's store");
  return delivery;
}
