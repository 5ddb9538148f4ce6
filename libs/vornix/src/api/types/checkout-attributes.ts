import type { PostalAddress } from "./postal-address";
import type { OrderContext } from "./user-types";

/** What the checkout needs to know of the cart before it begins. */
export interface CheckoutAttributes {
  orderContext?: OrderContext & {
    checkCreated?: boolean;
    /** When the order's check was opened; the guest has a few minutes from then. */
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
  /** The script that tells the web site's payments from those of machines. */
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
