import { useStore } from "vornix/core/use-store";
import type { Payment } from "./payment";

/** The payment's store, for widgets that only show once it stands: the app makes it at its start. */
export function usePayment(): Payment {
  const { payment } = useStore();
  if (!payment) throw new Error("This widget needs the payment's store");
  return payment;
}
