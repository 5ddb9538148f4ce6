/** The delivery partner's offer. Its times are ISO 8601 texts. */
export interface DeliveryQuote {
  quoteId: string;
  created: string;
  expires?: string;
  dropOffEta: string;
  dropOffDeadline?: string;
  pickupEta?: string;
  deliveryFee?: number;
  deliveryChannel?: string;
}

export interface DeliveryAddress {
  addressLine1?: string;
  addressLine2?: string;
  companyName?: string;
  city?: string;
  state?: string;
  zipcode?: string;
  country?: string;
  type?: string;
  restaurantNum?: string | number;
  orderId?: string | null;
}

/** The address to which restaurants have to deliver. */
export interface DeliveryQuery extends Omit<DeliveryAddress, "restaurantNum" | "orderId"> {
  latitude?: number;
  longitude?: number;
  orderType?: number;
}
