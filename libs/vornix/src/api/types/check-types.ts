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
  };
  /** "GOOGLEPAY", "APPLEPAY", "PAYPAL" … */
  paymentClassification?: string;
  amount?: Amount;
  tipAmount?: Amount;
}

interface CheckPaymentError {
  paymentMethod?: string;
  reasonCode?: string;
  reasonDescription?: string;
  paymentLast4?: string;
  cardType?: string;
}

/** The check of a table or an order, as Mobile Pay shows and pays it. */
export interface TableCheck {
  restNumber?: number;
  checkNumber?: number;
  tableNumber?: number;
  transactionId?: string;
  couponDiscount?: number;
  paymentErrors?: CheckPaymentError[];
  order?: {
    orderIDs?: { orderID?: { id: string }[] };
    checkNumber?: number;
    /** The server's calendar record becomes a date. */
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
