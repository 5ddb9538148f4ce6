import type { IconName } from "vornix/assets/icon-names";
export const PAYMENT_OPTIONS_LABEL = {
  CREDIT_CARD: "Credit/Debit Card",
  GIFT_CARD: "Gift Card",
  APPLE_PAY: "Apple Pay",
  GOOGLE_PAY: "Google Pay",
} as const;

export const CREDIT_CARD_PROVIDERS_LABEL = {
  VISA: "VISA",
  MASTERCARD: "Mastercard",
  DISCOVER: "Discover",
  AMEX: "Amex",
} as const;

/** The services' code for each payment method. */
export const PAYMENT_CLASSIFICATION = {
  [PAYMENT_OPTIONS_LABEL.APPLE_PAY]: "APPLEPAY",
  [PAYMENT_OPTIONS_LABEL.CREDIT_CARD]: "CREDIT",
  [PAYMENT_OPTIONS_LABEL.GOOGLE_PAY]: "GOOGLEPAY",
  [PAYMENT_OPTIONS_LABEL.GIFT_CARD]: "GIFT",
} as const;

const option = <Label extends string>(label: Label, iconName: IconName) => ({
  icon: { iconName, iconSize: { height: 7, width: 7 } },
  label,
});

export const paymentOptions = [
  option(PAYMENT_OPTIONS_LABEL.CREDIT_CARD, "card-variant03"),
  option(PAYMENT_OPTIONS_LABEL.GIFT_CARD, "gift-card-coloured-variant02"),
  option(PAYMENT_OPTIONS_LABEL.APPLE_PAY, "apple-logo"),
  option(PAYMENT_OPTIONS_LABEL.GOOGLE_PAY, "google-logo"),
];
export type PaymentOption = (typeof paymentOptions)[number];

export const creditCardProviders = [
  option(CREDIT_CARD_PROVIDERS_LABEL.VISA, "dropdown-visa"),
  option(CREDIT_CARD_PROVIDERS_LABEL.MASTERCARD, "dropdown-mastercard"),
  option(CREDIT_CARD_PROVIDERS_LABEL.DISCOVER, "dropdown-discover"),
  option(CREDIT_CARD_PROVIDERS_LABEL.AMEX, "dropdown-amex"),
];

const text = (i18Key: string, defaultValue: string) => ({ i18Key, defaultValue });

/** Explains where guests find the last digits of the card in a wallet. */
export const digitsHints = {
  [PAYMENT_OPTIONS_LABEL.APPLE_PAY]: {
    title: text("text.receiptPortal.infoTooltip_apple_title", "Where to find your Apple Pay card?"),
    body: text(
      "text.receiptPortal.infoTooltip_apple_body",
      "Settings > Wallet and Apple pay > Select card > Info tab > Card information > Last 4 digits of Apple Pay card",
    ),
  },
  [PAYMENT_OPTIONS_LABEL.GOOGLE_PAY]: {
    title: text("text.receiptPortal.infoTooltip_google_title", ""),
    body: text(
      "text.receiptPortal.infoTooltip_google_body",
      "Please enter the last four digits of the credit or debit card linked to your Google Wallet.",
    ),
  },
};
