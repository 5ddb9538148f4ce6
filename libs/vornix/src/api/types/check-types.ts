export const PaymentMethod = {
  GIFT_CARD: "GIFT_CARD",
  CREDIT_CARD: "CREDIT_CARD",
  APPLE_PAY: "APPLE_PAY",
  GOOGLE_PAY: "GOOGLE_PAY",
} as const;

interface Amount {
  value: number;
}

/** One line of a table check. Its options have the same form. */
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
    /** Only set on receipts: the last digits of the card. */
    wallet?: { panlast4?: string };
  };
  /** For example "GOOGLEPAY" or "PAYPAL". */
  paymentClassification?: string;
  amount?: Amount;
  tipAmount?: Amount;
  /** The status "SAVED" means that the check has already been paid. */
  settlementInformation?: { status?: string };
}

export interface CheckPaymentError {
  paymentMethod?: string;
  reasonCode?: string;
  reasonDescription?: string;
  paymentLast4?: string;
  cardType?: string;
}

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
  /** Whether the check can be paid on the web and in the app. Missing values count as true. */
  isWebMobilePayEnabled?: boolean | null;
  isAppMobilePayEnabled?: boolean | null;
  paymentFlagInfo?: { mpayApplePay?: boolean; mpayGooglePay?: boolean };
  /** The highest tip that a guest can enter, in dollars. */
  customMaxGratuityValue?: number | string;
  /** Errors of the payment to which this check is the response. */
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

/** The receipt of a paid check. */
export interface Receipt extends Omit<NonNullable<TableCheck["order"]>, "createDate"> {
  /** ISO 8601, at the restaurant's offset. */
  createDate?: string;
  locationID?: { number?: number | string };
  /** For example "DINE IN". */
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
