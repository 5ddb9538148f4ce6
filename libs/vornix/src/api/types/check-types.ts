/** How a payment on a table check was made. */
export const PaymentMethod = {
  GIFT_CARD: "GIFT_CARD",
  CREDIT_CARD: "CREDIT_CARD",
  APPLE_PAY: "APPLE_PAY",
  GOOGLE_PAY: "GOOGLE_PAY",
} as const;

interface Amount {
  value: number;
}

/** One line of a table check; its options are lines of the same form. */
export interface CheckLine {
  menuItemName?: string;
  voidItem?: boolean;
  unitPrice?: Amount;
  quantity?: number;
  adjustments?: { adjustment?: { amount?: Amount }[] } | null;
  modifiers?: { orderLineItem?: CheckLine[] } | null;
}

export interface CheckPayment {
  paymentAccount?: {
    creditCard?: { cardName?: string; token?: { value?: string } };
    giftCard?: { cardName?: string; cardNumber?: string };
    /** Only on receipts: the last digits of the card, for all payment methods. */
    wallet?: { panlast4?: string };
  };
  /** "GOOGLEPAY", "APPLEPAY", "PAYPAL" … */
  paymentClassification?: string;
  amount?: Amount;
  tipAmount?: Amount;
  /** The status "SAVED" means that an order's check has already been paid. */
  settlementInformation?: { status?: string };
}

export interface CheckPaymentError {
  paymentMethod?: string;
  reasonCode?: string;
  reasonDescription?: string;
  paymentLast4?: string;
  cardType?: string;
}

/** The check of a table or an order, as Mobile Pay shows and pays it. */
export interface TableCheck {
  paymentCode?: string;
  restNumber?: number;
  checkNumber?: number;
  tableNumber?: number;
  transactionId?: string;
  couponCode?: string | null;
  couponDiscount?: number;
  stackedCoupons?: boolean;
  /** If true, the check accepts no more credit cards. */
  isCheckLockedForFraudSuspicion?: boolean;
  /** Whether the restaurant accepts payments with a table's code. */
  mobilePayEnable?: { tableMobilePayEnable?: boolean };
  /** Whether the restaurant accepts payments on the web and in the app. Missing counts as true. */
  isWebMobilePayEnabled?: boolean | null;
  isAppMobilePayEnabled?: boolean | null;
  paymentFlagInfo?: { mpayApplePay?: boolean; mpayGooglePay?: boolean };
  /** The highest tip that a guest can enter, in dollars. */
  customMaxGratuityValue?: number | string;
  /** Errors of the payment, if this is the response to one. */
  paymentErrors?: CheckPaymentError[];
  order?: {
    orderIDs?: { orderID?: { id: string }[] };
    checkNumber?: number;
    /** Converted from the server's calendar record to a date. */
    createDate?: unknown;
    managingPartnerName?: string;
    employee?: { name?: { nickName?: string } };
    orderItems?: { orderItem?: { orderLineItems?: { orderLineItem?: CheckLine[] } }[] };
    packagingItems?: { packagingItem?: { name: string; quantity: number | string }[] };
    paymentItems?: { paymentItem?: CheckPayment[] };
    subTotal?: Amount;
    taxAmount?: Amount;
    balance?: Amount;
    tippableAmount?: Amount;
  };
}

/** A check that was paid in a restaurant, as the web site finds it. */
export interface Receipt extends Omit<NonNullable<TableCheck["order"]>, "createDate"> {
  /** ISO 8601, at the restaurant's offset. */
  createDate?: string;
  locationID?: { number?: number | string };
  /** "DINE IN" … */
  orderClassification?: string;
  /** Without tips. */
  amount?: Amount;
  /** The sum of all discounts. */
  totalAdjustmentAmount?: Amount;
  deliveryFee?: Amount;
}

export interface ReceiptResponse {
  receipt?: Receipt | null;
}
