import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { PaymentGroup } from "vornix/api/types/order-types";
import type { ConceptCode } from "./brands";

export interface OrderLine {
  id: string;
  productId: string;
  skuId: string;
  selectedIds: string[];
  quantity: number;
  instructions: string | null;
  guestName: string | null;
  course: string;
}

interface DeliveryPlace {
  address1?: string;
  address2?: string;
  companyName?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
  latitude?: number;
  longitude?: number;
}

/** What the guest submitted with a placed order, and what has happened to it since. */
export interface Placement {
  at: number;
  /** The order's id for order tracking. */
  token: string;
  payments: PaymentGroup[];
  tip: number;
  /** The submitted request without its payments. */
  request: Record<string, unknown>;
  checkIn?: { at: number; vehicle?: unknown; spot?: string; description?: string };
  cancelled?: boolean;
}

/** A cart or, if `placed` is set, a placed order. */
export interface Order {
  id: string;
  brand: ConceptCode;
  guestId?: string;
  /** True if the guest has since signed in with another cart. */
  isReplaced?: boolean;
  type: number;
  restaurant?: number;
  lines: OrderLine[];
  due?: number;
  asap: boolean;
  /** Sent to the app as `pickupLocationTimeConfirmation`. */
  confirmedAt?: number;
  coupon?: string;
  hasBag: boolean;
  partySize?: number;
  delivery?: DeliveryPlace;
  quote?: DeliveryQuote;
  scheduled: boolean;
  checkoutAt?: number;
  /** For dine-in pre-orders: the waitlist visit that the order belongs to. */
  visitId?: string;
  placed?: Placement;
}

/** True for catering and to-go orders that are delivered. */
export const isDelivery = ({ type }: Pick<Order, "type">) => type === 2 || type === 6;
/** True for catering and to-go orders that the guest picks up. */
export const isPickup = ({ type }: Pick<Order, "type">) => type === 0 || type === 3;
