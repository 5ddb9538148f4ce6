import { useEffect, useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/**
 * A checkout can open over the account and use the same payment store. This hook marks the store as
 * the account's again once the checkout has released it. Returns true while the screen is in front
 * and the store is the account's. Call this hook from an observer.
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
 * Returns the card form that the screen had when it opened. Puts this form back into the payment
 * store after a checkout.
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
