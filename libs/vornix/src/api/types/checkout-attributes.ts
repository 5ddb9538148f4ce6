import type { PostalAddress } from "./postal-address";
import type { OrderContext } from "./user-types";

/** What the checkout loads about the cart before it starts. */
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
  /** The script that tells guests' payments on the web site from those of bots. */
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
