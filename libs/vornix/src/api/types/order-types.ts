import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";
import type { DeliveryQuote } from "./delivery-types";
import type { ContactDetail } from "./restaurant-types";

/** A cart or a placed order in the servers' format. */
export interface CommerceOrder {
  orderId: string;
  /** An `ORDER_TYPE` number. */
  orderType: number;
  state?: string;
  orderNumber?: string;
  restaurantNum?: string | number;
  restaurantId?: string;
  restaurantName?: string;
  restaurantAddres?: ContactDetail;
  commerceItems?: CommerceItem[];

  subTotalWithoutItemDiscount?: number | string;
  tippableAmount?: number;
  totalTipAmount?: number;
  deliveryFee?: number;
  costPerPerson?: number;
  priceInfo?: OrderPrice;
  couponCode?: string | null;
  couponDescription?: string | null;
  couponDiscount?: number;
  discountType?: string;

  /** Dates read "MM/DD/YYYY", times "hh:mm A". */
  pickupDate?: string;
  pickupTime?: string;
  deliveryDate?: string;
  deliveryTime?: string;
  /** When the order was placed, in milliseconds. */
  submittedDate?: number;

  shippingGroup?: ShippingGroup;
  specialInstruction?: { instructionText?: string | null; [answer: string]: unknown };
  deliveryOccasion?: string;
  driverInstructions?: string;
  paymentGroup?: PaymentGroup[];
  payInRestaurant?: boolean;
  /** The token with which the order's progress is loaded. */
  checkReferencePOS?: string;
}

interface OrderPrice {
  currencyCode?: string;
  amount?: number;
  rawSubTotal?: number;
  discountAmount?: number;
  tax?: number;
  shipping?: number;
  fixedFee?: number;
  variableFee?: number;
  bagFee?: number;
  total?: number;
}

export interface CommerceItem {
  id: string;
  productId: string;
  /** The chosen size. */
  catalogRefId: string;
  displayName: string;
  quantity: number;
  priceInfo?: { amount?: number; listPrice?: number; rawtotalprice?: number };
  productRef?: {
    largeImageUrl?: string;
    largeImage?: string;
    displayName?: string;
    description?: string;
  };
  breadCount?: number;
  guestName?: string | null;
  itemInstructions?: string | null;
  /** The page from which the item was added: "menu-detail", "menu", "cart" or "reorder". */
  fromPage?: string;
  itemCourse?: string;
  defaultCourse?: string;
  alternateCourse?: string;
  isAlcohol?: boolean;
  calValue?: string;
  fdamessage?: string;
  dayPartInfo?: DayPart[];
  advanceOrdering?: AdvanceOrdering[];
  subItem?: CommerceSubItem[];
}

/** One chosen option of a line. */
export interface CommerceSubItem {
  productId?: string;
  catalogRefId?: string;
  selectedId?: string;
  configurablePropertyId?: string;
  /** For example "No" for an ingredient to leave out. */
  optionType?: string;
  configOptionName?: string;
  description?: string;
  skuDisplayName?: string;
  displayName?: string;
  unitPrice?: number;
  breadCount?: number;
}

/** The guest's contact data, and how the order is handed over. */
export interface ShippingGroup {
  firstName?: string;
  lastName?: string;
  pickupBy?: string;
  phoneNumber?: string | number;
  emailId?: string;
  pickupMethod?: string;
  carType?: string;
  carColor?: string;
  address1?: string;
  address2?: string;
  city?: string;
  stateName?: string;
  postalCode?: string;
  country?: string;
  quote?: DeliveryQuote;
  manifestTotal?: number;
  scheduledSelected?: boolean;
  deliveryDropOffOption?: string;
  deliveryDropOffDateTime?: string;
  extDeliveryTrackingUrl?: string;
}

/** A payment of a placed order in the servers' format. */
export interface PaymentGroup {
  amount?: number | null;
  tipAmount?: number | null;
  paygrpTipAmount?: number | null;
  paymentMethod?: string;
  creditCardType?: string;
  paymentCardToken?: string;
  giftCardNumber?: string;
  giftCardType?: string;
  walletType?: string;
}

/** A payment of a placed order. `amount` includes the tips. */
export type PaymentDetail = PaymentGroup & { amount: number };

/**
 * The response to a change of the cart. The line that was added or changed last is at the end of
 * the order.
 */
export interface CartResponse {
  order: CommerceOrder;
  leadTime?: number;
  isAsapSelected?: boolean;
  pickupLocationTimeConfirmation?: PickupConfirmation;
}

export interface PickupConfirmation {
  confirmed?: boolean;
  time?: number | string;
}
