import { useStore } from "vornix/core/use-store";
import type { Checkout } from "./checkout";

/** The checkout's store, for widgets that only show once it stands. */
export function useCheckout(): Checkout {
  const { checkout } = useStore();
  if (!checkout) throw new Error("This widget needs the checkout's store");
  return checkout;
}
