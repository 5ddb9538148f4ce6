import type { PostalAddress } from "./postal-address";

/** The part of the app that requests a gift card's balance. */
export const GC_EVENT_TYPE = {
  TOGO: "ToGoGCBalance",
  MOBILE_PAY: "MobilePayGCBalance",
  PROFILE: "ProfileGCBalance",
} as const;

/** The key for requests to the payment gateway. */
export interface RSATokenData {
  /** "ACTIVE" when usable. */
  status?: string;
  responseCode?: string;
  publicKey?: string;
  tokenId?: string;
  apiKey?: string;
  correlationId?: string;
}

export interface RSATokenRequest {
  /** The number of remaining tries. */
  retryCount: number;
  paymentCorrelationId?: string;
  [field: string]: unknown;
}

interface GatewayToken {
  tokenId?: string;
  tokenProvider?: string;
}

/** The gateway's response for a card, a card's nonce or a PayPal account. */
export interface GatewayResponse {
  type?: string;
  credit?: { cardType?: string; token?: GatewayToken };
  token?: GatewayToken;
  paypal?: {
    credit?: {
      alias?: string;
      cardType?: string;
      expiryDate?: { month?: string; year?: string };
      token?: GatewayToken;
    };
  };
}

/** Gives access to the gateway's older token service. */
export interface OrderSession {
  correlationID?: string;
  customerID?: string;
  sessionToken?: string;
}

export interface BillingAddress extends PostalAddress {
  firstName?: string;
  lastName?: string;
}

export interface SavedCreditCard {
  paymentCardToken: string;
  creditCardType: string;
  expirationMonth: string;
  expirationYear: string;
  isDefault?: boolean;
  billingAddress?: BillingAddress;
  nameOnCard?: string;
}

export interface SavedGiftCard {
  giftCardNumber: string;
  giftCardBalance: number;
  giftCardInfoId: string;
  giftCardName?: string;
}

/** The guest's saved means of payment, or those of one kind. */
export interface SavedPayments {
  creditCards?: SavedCreditCard[];
  giftCards?: SavedGiftCard[];
  isGCLimitExceeded?: boolean;
}
