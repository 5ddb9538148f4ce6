/*
 * Describes a cart's model to the code that displays it. The order, the session, the restaurant
 * and the attributes go in through setters, and the read-only members are derived from such data.
 * The flags for messages, dialogs and loading are plain writable state. Several derived values can
 * be undefined, for example before their data arrives, so readers must handle that.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { CartItemRow } from "./cart-rows";

/** The group's own pages use these members. */
export interface CartModelInterface {
  // Messages
  isCartEmptyMessageVisible: boolean;
  isOrderLimitReachedMessageVisible: boolean;
  isNotQualifiedDeliveryMessageVisible: boolean;
  isItemAddedToCartMessageVisible: boolean;
  isGiftCardPresentMessageVisible: boolean;
  setCartEmptyMessageVisibility: (isVisible: boolean) => void;
  setOrderLimitReachedMessageVisibility: (isVisible: boolean) => void;
  setNotQualifiedDeliveryMessageVisibility: (isVisible: boolean) => void;
  setItemAddedToCartMessageVisibility: (isVisible: boolean) => void;
  setGiftCardPresentMessageVisibility: (isVisible: boolean) => void;

  // Sheets and dialogs
  showEditMenuCustomizationModal: boolean;
  showSmartRecommendationMenuListModal: boolean;
  toggleEditMenuCustomizationModal: (isOpen: boolean) => void;
  toggleSmartRecommendationMenuListModal: (isOpen: boolean) => void;

  // Loading flags
  isAddToCartLoading: boolean;
  isCheckoutLoading: boolean;
  showCartContainerLoader: boolean;
  /**
   * Has no setter among these members, so it is written directly.
   */
  isCartDetailsLoading: boolean;
  setIsAddToCartLoading: (isLoading: boolean) => void;
  setIsCheckoutLoading: (isLoading: boolean) => void;
  toggleCartContainerLoader: (isLoading: boolean) => void;

  // Data from the stores
  setCartData: (order?: CommerceOrder | null) => void;
  setCurrentItemAddedToCart: (items?: CommerceItem[] | null) => void;
  /**
   * A session with another order's id drops the cart that the model holds.
   */
  setSessionDetails: (details?: SessionDetails | null) => void;
  setRestaurantDetailData: (restaurant?: RestaurantDetails | null) => void;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  setOrderTypeValue: (type?: number | null) => void;

  // The order and its items
  readonly orderId: string | undefined;
  readonly orderType: number | undefined;
  readonly cartItems: CartItemRow[];
  /**
   * Also works for items that aren't in the model's cart. Null gives an empty list.
   */
  getCartItemsFromCommerceItems: (items?: CommerceItem[] | null) => CartItemRow[];
  getImageUrl: (url?: string | null) => string | undefined;
  /**
   * Comes from the session until the cart has loaded, and then from the quantities of its items. A
   * cleared cart counts 0.
   */
  readonly noOfCartItems: number | undefined;
  readonly isOrderTypeGiftCard: boolean;
  readonly currentItemAddedToCart:
    | { imageUrl: string | undefined; menuTitle: string | undefined; quantity: number }[]
    | undefined;

  // Amounts
  readonly totalCartAmount: number;
  /**
   * The order's total for a catering delivery, but the subtotal for a to-go pickup.
   */
  readonly checkoutButtonDisplayAmount: number;
  /**
   * Depends on the order type, and is undefined for gift cards.
   */
  readonly _maxThresholdOrderAmount: number | undefined;

  // Catering deliveries
  readonly minDeliveryAmmount: number;
  readonly maxDeliveryAmmount: number;
  /**
   * For a catering delivery, false once the subtotal passes the maximum. A subtotal equal to the
   * maximum is still accepted, and so is one that exceeds it by a mere rounding error.
   */
  readonly isCheckoutEnabled: boolean;
  readonly isOrderQualifiedForCateringDelivery: boolean;
  /**
   * Tells whether the loaded cart qualifies for a catering delivery, or how much is missing. Until
   * the cart has loaded, `deliveryCartMessage` has a text instead.
   */
  readonly deliveryOrderCartHeaderMessage: string | undefined;
  readonly deliveryCartMessage: string | undefined;
  readonly catertingDeliveryOrderDeliveryFee: number;
  readonly cateringDeliverycostPerPerson: number;
  readonly cateringDeliveryOrderTotalAmmountIncludingDeliveryFee: number;

  // Settings
  readonly maximumNumberOfGuests: number;
  readonly courseOptionsType: Record<string, string> | undefined;
  readonly emptyCartSwitchGiftCardsUrl: string | undefined;
  readonly extDeliveryScheduledEnabled: boolean;
}
