import { useEffect, useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/**
 * For observers in the account, which a link can cover with a checkout. That takes the payment's store;
 * back in front, the account has it again as soon as the checkout has let go of it.
 * Answers whether that is so.
 */
export function useAccountPayment(): boolean {
  const payment = usePayment();
  const isFocused = useIsFocusedHook();
  const { flow } = payment;
  useEffect(() => {
    if (isFocused && !flow) payment.flow = PaymentFlow.PROFILE;
  }, [flow, isFocused, payment]);
  return isFocused && flow === PaymentFlow.PROFILE;
}

/** The form that a card's screen has opened with. Other payments get their own, and it comes back. */
export function useOwnCardForm() {
  const payment = usePayment();
  const [form] = useState(payment.creditCardInfo);
  const hasStore = useAccountPayment();
  useEffect(() => {
    if (hasStore) payment.creditCardInfo = form;
  }, [form, hasStore, payment]);
  return form;
}
