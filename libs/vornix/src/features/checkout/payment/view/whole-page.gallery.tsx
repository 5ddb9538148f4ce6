import { useRef } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import type { Payment } from "../payment";
import { usePayment } from "../use-payment";
import { Gratuity } from "./gratuity/gratuity";
import { PaymentMethods } from "./methods/payment-methods";
import { PaymentButton } from "./pay/payment-button";
import { ToPayBottomSnackBar } from "./pay/to-pay-bottom-snack-bar";
import { paymentProblem } from "./payment-problem";
import { ImportantText } from "./summary/important-text";
import { OrderSummary } from "./summary/order-summary";
import { OrderTotal } from "./summary/order-total";
import { galleryCards, galleryGiftCards, PaymentStage } from "./testing/payment-stage";

/** A page with the payment widgets. Its button scrolls to what is missing. */
function Page() {
  const payment = usePayment();
  const scrollRef = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scrollRef);
  function showProblem() {
    payment.ccFormSubmitted = true;
    const problem = paymentProblem(payment);
    if (problem) targets.scrollTo(problem);
  }
  return (
    <ScrollView flex={1} keyboardShouldPersistTaps="handled" ref={scrollRef}>
      <ScrollTargets value={targets}>
        <OrderSummary onApplyCoupon={() => {}} onRemoveCoupon={() => {}} showCouponWidget />
        <Gratuity />
        <OrderTotal />
        <PaymentMethods />
        <ImportantText />
        <ToPayBottomSnackBar />
        <PaymentButton handleIsPlaceOrderClicked={showProblem} />
      </ScrollTargets>
    </ScrollView>
  );
}

const Order = ({
  isLoggedIn,
  prepare,
}: {
  isLoggedIn?: boolean;
  prepare(payment: Payment): void;
}) => (
  <PaymentStage
    isLoggedIn={isLoggedIn}
    isScreen
    prepare={(payment, store) => {
      const orderContext = { itemCount: 3, orderTypeValue: ORDER_TYPES.TOGO_PICKUP };
      Object.assign(store.user, { sessionDetails: { orderContext } });
      payment.isApplePayEnabled = true;
      prepare(payment);
    }}
  >
    <Page />
  </PaymentStage>
);

export const NewCard = () => (
  <Order
    prepare={(payment) => {
      payment.activeOtherOptionTab = "cc";
    }}
  />
);

export const Member = () => (
  <Order
    isLoggedIn
    prepare={(payment) => {
      payment.setCreditCards(galleryCards);
      payment.setGiftCards(galleryGiftCards);
      payment.selectCreditCard(payment.creditCards[0]);
    }}
  />
);
