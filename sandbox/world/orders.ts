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

/** What the guest said when placing the order, and what became of it since. */
export interface Placement {
  at: number;
  /** Names the order to the restaurant, and opens its tracking page. */
  token: string;
  payments: PaymentGroup[];
  tip: number;
  /** The whole order as it was sent, for what is only shown again. */
  request: Record<string, unknown>;
  checkIn?: { at: number; vehicle?: unknown; spot?: string; description?: string };
  cancelled?: boolean;
}

/** A cart, and once it is placed an order. */
export interface Order {
  id: string;
  brand: ConceptCode;
  guestId?: string;
  /** Its guest has signed in with another cart: only a session that has this one goes on with it. */
  isReplaced?: boolean;
  type: number;
  restaurant?: number;
  lines: OrderLine[];
  /** The moment for which it is meant. */
  due?: number;
  asap: boolean;
  /** When the guest last confirmed restaurant and time. */
  confirmedAt?: number;
  coupon?: string;
  hasBag: boolean;
  partySize?: number;
  delivery?: DeliveryPlace;
  quote?: DeliveryQuote;
  scheduled: boolean;
  checkoutAt?: number;
  /** The waitlist visit that a dine-in pre-order belongs to. */
  visitId?: string;
  placed?: Placement;
}

/** Catering and to-go orders that somebody brings. */
export const isDelivery = ({ type }: Pick<Order, "type">) => type === 2 || type === 6;
/** Catering and to-go orders that the guest fetches. */
export const isPickup = ({ type }: Pick<Order, "type">) => type === 0 || type === 3;
