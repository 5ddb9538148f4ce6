import { useScreenPayment } from "vornix/core/use-screen-payment";
import type { Payment } from "./payment";

/** `useScreenPayment` for widgets that only render once the store exists: the app creates it at its start. */
export function usePayment(): Payment {
  const payment = useScreenPayment();
  if (!payment) throw new Error("This widget needs the payment's store");
  return payment;
}
