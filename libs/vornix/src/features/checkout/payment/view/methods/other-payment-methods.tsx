import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { VStack } from "vornix/ui/elements/stack";
import { PaymentOption } from "./payment-option";

/** The options for a new card and for the enabled wallets. */
export const OnlinePaymentOptions = observer(function OnlinePaymentOptions() {
  const { allowedPaymentMethods, onlinePaymentsOrder } = usePayment();
  if (!["BOTH", "PAY_ONLINE"].includes(allowedPaymentMethods)) return null;
  return onlinePaymentsOrder.map((type) => <PaymentOption key={type} paymentOptionKey={type} />);
});

export const PayAtRestaurantOption = observer(function PayAtRestaurantOption() {
  const { allowedPaymentMethods } = usePayment();
  if (!["BOTH", "PAY_REST"].includes(allowedPaymentMethods)) return null;
  return <PaymentOption paymentOptionKey={OnlinePaymentTypes.NONE} />;
});

/** The payment methods besides gift cards and saved cards. */
export const OtherPaymentMethods = () => (
  <VStack role="radiogroup" space={3}>
    <OnlinePaymentOptions />
    <PayAtRestaurantOption />
  </VStack>
);
