import type { PostalAddress } from "./postal-address";
import type { OrderContext } from "./user-types";

/** The data that the checkout loads when it starts. */
export interface CheckoutAttributes {
  orderContext?: OrderContext & {
    checkCreated?: boolean;
    /** When the order's check was opened. */
    checkCreatedAt?: number | string;
    isCartContainsAlcoholItem?: boolean;
    orderLockedForFraudSuspicion?: boolean;
  };
  orderLockedForFraudSuspicion?: boolean;
  /** "PAY_ONLINE", "PAY_REST" or "BOTH". */
  paymentMethods?: string;
  paymentFlagInfo?: { webApplePay?: boolean; webGooglePay?: boolean };
  isCurbSideToGoAvailable?: boolean;
  isInRestaurantPickupAvailable?: boolean;
  isCurbsideNotificationEnabled?: boolean;
  cartEmptyURL?: string;
  /** The script of the device fingerprint, for fraud checks. */
  dfpJSURL?: string;
  deliveryGroup?: PostalAddress & {
    latitude?: number;
    longitude?: number;
    partySize?: number;
  };
  complimentaryItemEnabled?: boolean;
  foodItemPresent?: boolean;
  soupItemPresent?: boolean;
  beverageItemPresent?: boolean;
  utensilsList?: string[];
  noOfGuestEnabled?: boolean;
  carryoutBagDetails?: { isEnabled?: boolean; cartHasBag?: boolean };
}
