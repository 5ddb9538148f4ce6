import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { CartModel } from "vornix/features/cart/items/cart-model";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import type { ContactInfoModel } from "vornix/features/checkout/forms/contact-info-model";
import type { LocationModel } from "vornix/features/checkout/forms/location-model";
import type { DineInConfirmationModel } from "./dine-in-confirmation-model";
import type { DineInOrderModel } from "./dine-in-order-model";

/** The group's own pages use these members. */
export interface DineInOrderInterface {
  readonly dineInOrderModel: DineInOrderModel;
  readonly dineInConfirmationModel: DineInConfirmationModel;
  readonly cartModel: CartModel;
  readonly contactInfoModel: ContactInfoModel;
  readonly locationModel: LocationModel;
  cartOrder: CommerceOrder | null;
  checkoutAttributes: CheckoutAttributes | null;
  submitCount: number;
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  readonly _sessionDetails: SessionDetails | null;
  readonly _appAttributes: AppAttributes | null | undefined;
  logoutReset: () => Promise<void>;

  // Starting an order, or switching to pickup
  initiateDineInOrder: (
    restaurantNumber: string | number,
    visitId?: string,
    source?: string,
    kind?: string,
  ) => Promise<void>;
  dineInToPickupSwitch: () => Promise<void>;
  parseError: (failure: unknown) => {
    title: string;
    message: string;
    additionalMessages: null;
    options: { undismissible: boolean; okBtnText: string; okBtnOnClick: () => void };
  };

  // Checkout
  initDineInCheckout: () => Promise<void>;
  cartItemTotalQuantity: (items?: CommerceItem[] | null) => number;
  readonly cartItemsCount: number;
  readonly itemsForCartDetails: CartItemRow[];
  submitOrder: () => Promise<void>;
  parseSubmitError: (failure: unknown) => { title: string; message: string };
  redirectToConfirmationPage: (orderId: string) => Promise<void>;
  redirectToEmptyCartPage: () => Promise<void>;

  // Confirmation
  getLastOrderData: (orderId?: string | null) => Promise<void>;
  setCartItems: (items?: CommerceItem[] | null) => void;
  redirectToMenuPage: () => Promise<void>;
  setJoinEClub: (
    email: string,
    signUpSource: string,
    clubs?: string[],
  ) => Promise<{ guestAlreadySubscribed?: boolean } | undefined>;
}
