import type { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { VStack } from "vornix/ui/elements/stack";
import { galleryCards, PaymentStage } from "../testing/payment-stage";
import { PaymentButton } from "./payment-button";
import { ToPayBottomSnackBar } from "./to-pay-bottom-snack-bar";

const Foot = ({ type }: { type: OnlinePaymentTypes }) => (
  <PaymentStage
    prepare={(payment) => {
      payment.activeOtherOptionTab = type;
      if (type !== "none") return;
      payment.setCreditCards(galleryCards);
      payment.selectCreditCard(payment.creditCards[0]);
    }}
  >
    <VStack>
      <ToPayBottomSnackBar />
      <PaymentButton handleIsPlaceOrderClicked={() => {}} hideBottomPadding />
    </VStack>
  </PaymentStage>
);

export const Card = () => <Foot type="none" />;
export const ApplePay = () => <Foot type="ap" />;
export const GooglePay = () => <Foot type="gp" />;
export const PayPal = () => <Foot type="paypal" />;
