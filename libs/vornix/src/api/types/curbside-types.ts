/** The progress of an order. */
export interface CheckSummary {
  header?: { timeStamp?: string };
  orderSummary?: OrderSummary;
  orderHistory?: { statusHistory?: { statuses?: { status: string; dateTime: string }[] } };
}

export interface OrderSummary {
  orderStatus?: string;
  /**
   * This time and the next two are the restaurant's local times, marked as UTC. `CurbsideService`
   * converts them to dates.
   */
  orderDateTime?: string | Date;
  pickUpDateTime?: string | Date;
  checkInDateTime?: string | Date;
  /** This time and the next have the restaurant's offset from UTC. */
  pickUpTimestamp?: string;
  checkInAvailableAfter?: string;
  checkInAvailable?: boolean;
  guestCheckedIn?: boolean;
  fulfillmentMethod?: string;
  vehicleInformation?: { vehicleType?: string; vehicleColor?: string };
  ParkingSpot?: string;
  isPaymentRequired?: boolean;
  totalAmount?: number;
  tipAmount?: number;
  /** The order's number in the online shop (source "KV") and at the restaurant's till ("VOSK"). */
  orderIDs?: { orderID?: { ID: string; source: string }[] };
  checkNumber?: string;
  /** The check's pay code if the order is paid at the restaurant, otherwise the order's token. */
  tokenID?: string;
  corporationID?: string;
  locationNumber?: string;
  guestName?: { firstName?: string; lastName?: string };
}

export interface VicinityNotice {
  action: string;
  channel: string;
  corporationID: string;
  locationNumber: string;
  concept: string;
  orderIDs?: unknown;
  userLocation?: { latitude: number; longitude: number };
  ipAddress?: string;
  deviceId?: string;
  user?: string;
}
