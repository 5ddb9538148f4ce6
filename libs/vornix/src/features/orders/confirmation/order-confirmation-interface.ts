import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceItem } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { CartModel } from "vornix/features/cart/items/cart-model";
import type { OrderConfirmationModel } from "./order-confirmation-model";

/** The group's own pages use these members. */
export interface OrderConfirmationInterface {
  readonly orderConfirmationModel: OrderConfirmationModel;
  readonly cartModel: CartModel;
  readonly breadSticksModel: BreadSticksModel;
  readonly analyticsModel: AnalyticsModel;
  readonly _sessionDetails: SessionDetails | null;
  readonly _restuarantDetails: RestaurantDetails | null;
  _processSessionDetails: (session?: SessionDetails | null) => void;
  _processAppAttributes: (attributes?: AppAttributes | null) => void;

  // The order
  getLastOrderData: (orderId?: string | null) => Promise<void>;
  setCartItems: (items?: CommerceItem[] | null) => void;
  processLastOrderObject: () => LastOrder | null;
  saveOrderDataInLocalStorage: () => Promise<void>;
  checkAndSaveCurbsideOrderDataInLocalStorage: () => Promise<void>;
  redirectToMenuPage: () => Promise<void>;
  readonly shareText: string;
  setJoinEClub: (
    email: string,
    signUpSource?: string,
    clubs?: string[],
  ) => Promise<{ guestAlreadySubscribed?: boolean } | undefined>;

  // Analytics
  orderConfirmEvent: (...order: Parameters<AnalyticsModel["dispatchOrderConfirmation"]>) => void;
  orderConfirmationTakeSurveyEvent: (data: object) => void;
}
