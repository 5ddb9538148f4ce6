import type { IconName } from "vornix/assets/icon-names";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";

const { ONLINE, PAY_AT_RESTAURANT } = PaymentMethods;

interface PaymentOptionDetails {
  iconName: IconName;
  title: string;
  /** A note for the guest, shown while the payment method is selected. */
  assistText?: () => string;
  paymentMethod: PaymentMethods;
}

/**
 * The payment methods besides gift cards and saved cards. Here, `NONE` is payment at the
 * restaurant.
 */
export const paymentOptionCardsDetails: Record<OnlinePaymentTypes, PaymentOptionDetails> = {
  [OnlinePaymentTypes.APPLE_PAY]: {
    iconName: "apple",
    title: "Apple Pay",
    assistText: () => t("para.applepaycopy"),
    paymentMethod: ONLINE,
  },
  [OnlinePaymentTypes.CREDIT_CARD]: {
    iconName: "card-variant02",
    title: "Credit/Debit Card",
    paymentMethod: ONLINE,
  },
  [OnlinePaymentTypes.GOOGLE_PAY]: {
    iconName: "google-pay",
    title: "Google Pay",
    assistText: () => t("para.googlepaycopy"),
    paymentMethod: ONLINE,
  },
  [OnlinePaymentTypes.PAYPAL]: {
    iconName: "paypal",
    title: "Paypal",
    assistText: () =>
      "We will be using your PayPay account information to contact you for your order. Please confirm the contact details on your Paypal account.",
    paymentMethod: ONLINE,
  },
  [OnlinePaymentTypes.NONE]: {
    iconName: "pay-at-restaurant",
    title: "Pay at Restaurant",
    assistText: () =>
      "Pay at Restaurant - Please bring your payment method when picking up your order.",
    paymentMethod: PAY_AT_RESTAURANT,
  },
};
