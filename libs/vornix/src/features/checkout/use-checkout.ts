import { useStore } from "vornix/core/use-store";
import type { Checkout } from "./checkout";

/** Returns the checkout store. For widgets that render only once the store exists. */
export function useCheckout(): Checkout {
  const { checkout } = useStore();
  if (!checkout) throw new Error("This widget needs the checkout's store");
  return checkout;
}
