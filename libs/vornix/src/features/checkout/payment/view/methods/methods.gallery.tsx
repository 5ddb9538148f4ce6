import { PaymentMethods as Method, OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import type { Payment } from "../../payment";
import { galleryCards, galleryGiftCards, PaymentStage } from "../testing/payment-stage";
import { PaymentMethods } from "./payment-methods";

function fill(payment: Payment) {
  payment.isPayPalEnabled = true;
  payment.isApplePayEnabled = true;
  payment.setCreditCards(galleryCards);
  payment.setGiftCards(galleryGiftCards);
}

/** A signed-in guest pays with a gift card, and the rest with a saved card. */
export const Member = () => (
  <PaymentStage
    isLoggedIn
    isScreen
    prepare={(payment) => {
      fill(payment);
      payment.selectGiftCard(payment.giftCards[0], true);
      payment.selectCreditCard(payment.creditCards[0]);
    }}
  >
    <PaymentMethods />
  </PaymentStage>
);

export const NewCard = () => (
  <PaymentStage
    isScreen
    prepare={(payment) => {
      payment.isGooglePayEnabled = true;
      payment.activeOtherOptionTab = OnlinePaymentTypes.CREDIT_CARD;
    }}
  >
    <PaymentMethods />
  </PaymentStage>
);

/** A gift card covers the total, so all other payment methods are disabled. */
export const Covered = () => (
  <PaymentStage
    isLoggedIn
    isScreen
    prepare={(payment) => {
      fill(payment);
      payment.selectGiftCard(payment.giftCards[1], true);
    }}
  >
    <PaymentMethods />
  </PaymentStage>
);

export const OutOfOrder = () => (
  <PaymentStage
    isScreen
    prepare={(payment) => {
      payment.isCCPaymentDisabled = true;
      payment.activePaymentTab = Method.PAY_AT_RESTAURANT;
    }}
  >
    <PaymentMethods />
  </PaymentStage>
);
