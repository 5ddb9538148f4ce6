import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PaymentDetail } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SisterClub } from "vornix/core/account/sister-clubs";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";

/** The group's own pages use these members. */
export interface DineInConfirmationModelInterface {
  setLastOrderData: (placed: LastOrder | null) => void;
  setRestaurantDetailData: (restaurant: RestaurantDetails | null) => void;
  setCartItems: (rows: CartItemRow[]) => void;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  readonly cartItems: CartItemRow[];
  readonly priceInfo: {
    tax: number | undefined;
    gratuity: number | undefined;
    subtotal: number | undefined;
    orderTotal: number;
    couponDiscount: number | undefined;
  };
  readonly paymentDetails: PaymentDetail[];
  readonly userOrderId: string | undefined;
  readonly userSpecialInstructions:
    | { [answer: string]: unknown; instructionText?: string | null }
    | undefined;
  readonly userEmail: string | undefined;
  readonly userPhoneNumber: string;
  readonly userFullName: string;
  readonly preferredRestaurantId: string | undefined;
  readonly location: {
    restaurantName: string;
    address1: string;
    address2: string;
    city: string;
    state: string;
    zip: string;
    phoneNumber: string;
    lat: number | null;
    lng: number | null;
  };
  readonly signUpSource: { desktop: string | undefined; mobile: string | undefined };
  readonly secondarySignupSources: SisterClub[];
  formatPriceOC: (amount: number) => string;
  showFormattedPrice: (value?: number | string | null) => string;
}
