import { useEffect, useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/**
 * Shares the payment store with a checkout, which a link can open over the account. When the
 * account is back in front and the checkout has released the store, marks the store as the
 * account's again. Returns whether the account has the store. Call it from an observer.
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

/**
 * Returns the form that the screen had when it opened. Other payments get a form of their own, and
 * this one is restored after them.
 */
export function useOwnCardForm() {
  const payment = usePayment();
  const [form] = useState(payment.creditCardInfo);
  const hasStore = useAccountPayment();
  useEffect(() => {
    if (hasStore) payment.creditCardInfo = form;
  }, [form, hasStore, payment]);
  return form;
}
