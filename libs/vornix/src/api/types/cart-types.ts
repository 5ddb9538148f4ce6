import type { ClockTime } from "vornix/foundation/time-kinds";

export const ITEM_COURSE = {
  DEFAULT_COURSE: "DEFAULT_COURSE",
  ALTERNATE_COURSE: "SECOND_COURSE",
} as const;

/** An item to add to the cart, or the new version of the line `commerceId`. */
export interface CartItemInput {
  productId: string;
  /** The chosen size. */
  skuId?: string[];
  /** The chosen options. */
  selectedIds?: string[];
  quantity: number;
  configQuantity?: number;
  commerceId?: string;
  orderId?: string | null;
  itemInstructions?: string | null;
  guestName?: string | null;
  itemCourse?: string;
  [field: string]: unknown;
}

export interface CheckoutRequest {
  orderId?: string | null;
  jwtToken?: string | null;
  requestedPickupDateTime?: ClockTime | null;
  scheduledSelected?: boolean;
  asapSelected?: boolean | null;
  /** Replaces some of the server's error codes by the app's own. */
  shouldOverrideErrorCodes?: boolean;
}

/** A card that pays for gift cards. */
export interface GiftCardOrderCard {
  billingAddress?: Record<string, unknown>;
  paymentCVV?: string;
  default?: boolean;
  /** True for the guest's saved cards. */
  isVaulted?: boolean;
  saveCardToProfile?: boolean;
  updateSavedCardMandate?: unknown;
  acceptClientType?: unknown;
  [field: string]: unknown;
}

export interface GiftCardOrderPayment {
  creditCard?: GiftCardOrderCard;
  [field: string]: unknown;
}

export interface GiftCardOrderRequest {
  payments: GiftCardOrderPayment[];
  paymentAlreadyProcessed?: boolean;
  /** The id of the device's fingerprint session. */
  bamsCorrelationId?: string;
  [field: string]: unknown;
}
