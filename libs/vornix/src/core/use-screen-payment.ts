import { createContext, use } from "react";
import type { Slot } from "./page-stores";
import { useStore } from "./use-store";

/** Wraps screens that keep their payment while another screen covers them. */
export const PaymentContext = createContext<Slot<"orderPayment">>(null);

/** The payment of the component's own screen, or null before the store is created. For observers. */
export function useScreenPayment(): Slot<"orderPayment"> {
  const root = useStore();
  return use(PaymentContext) ?? root.payment;
}
