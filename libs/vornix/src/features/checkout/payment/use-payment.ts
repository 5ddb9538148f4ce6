import { createContext, use } from "react";
import { useStore } from "vornix/core/use-store";
import type { Payment } from "./payment";

/** Stands around a screen that keeps its payment, also while another one lies above it. */
export const PayerContext = createContext<Payment | null>(null);

/** The payment's store, for widgets that only show once it stands: the app makes it at its start. */
export function usePayment(): Payment {
  const own = use(PayerContext);
  const payment = useStore().payment;
  if (own) return own;
  if (!payment) throw new Error("This widget needs the payment's store");
  return payment;
}
