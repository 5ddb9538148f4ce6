import { createContext, use } from "react";
import type { Slot } from "./page-stores";
import { useStore } from "./use-store";

/** The payment store for the screens inside the context. */
export const PaymentContext = createContext<Slot<"orderPayment">>(null);

/** Returns the payment store of the component's own screen. Call it from an observer. */
export function useScreenPayment(): Slot<"orderPayment"> {
  const root = useStore();
  return use(PaymentContext) ?? root.payment;
}
