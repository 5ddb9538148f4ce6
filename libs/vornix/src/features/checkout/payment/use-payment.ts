import { useScreenPayment } from "vornix/core/use-screen-payment";
import type { Payment } from "./payment";

/** Like `useScreenPayment`, for widgets that render only once the store exists. */
export function usePayment(): Payment {
  const payment = useScreenPayment();
  if (!payment) throw new Error("This widget needs the payment's store");
  return payment;
}
