import type { PaymentDetail } from "vornix/api/types/order-types";
import type { IconName } from "vornix/assets/icon-names";

const cardIcons: Record<string, IconName | undefined> = {
  VISA: "mobileVisaCardIcon",
  MASTERCARD: "oc-mastercard",
  "AMERICAN-EXPRESS": "oc-amex",
  AMERICANEXPRESS: "oc-amex",
  AMEX: "oc-amex",
  DISCOVER: "oc-discover",
  JCB: "oc-jcb",
  "DINERS-CLUB": "oc-dinersclub",
  DINERSCLUB: "oc-dinersclub",
};

interface PaymentLine {
  name: string;
  iconName?: IconName;
}

/** Returns the name and icon of a payment, or null for an unknown kind of payment. */
export function paymentLine(payment: PaymentDetail): PaymentLine | null {
  const { paymentMethod, walletType } = payment;
  switch (paymentMethod) {
    case "inStorePayment":
      return { name: "In Store", iconName: "oc-place" };
    case "giftCard":
      return {
        name: `Gift Card ending in ${lastFour(payment.giftCardNumber)}`,
        iconName: "oc-giftcard",
      };
    case "payPalPaymentGroup":
      return { name: "PayPal", iconName: "oc-paypal" };
    case "creditCard":
      return {
        name: `Card ending in ${lastFour(payment.paymentCardToken)}`,
        iconName: cardIcons[payment.creditCardType?.toUpperCase() ?? ""],
      };
    case "digitalWalletPayPaymentGroup":
      if (walletType === "GooglePay") return { name: "Google Pay", iconName: "oc-googlepay" };
      return walletType === "ApplePay" ? { name: "Apple Pay", iconName: "oc-applepay" } : null;
    default:
      return null;
  }
}

const lastFour = (number?: string | null) => (number ?? "").slice(-4);
