import { createContext, use } from "react";
import type { Slot } from "./page-stores";
import { useStore } from "./use-store";

/** Set by screens that keep their payment store while another screen covers them. */
export const PaymentContext = createContext<Slot<"orderPayment">>(null);

/** The payment store of the component's own screen; null until it is created. For observers. */
export function useScreenPayment(): Slot<"orderPayment"> {
  const root = useStore();
  return use(PaymentContext) ?? root.payment;
}
