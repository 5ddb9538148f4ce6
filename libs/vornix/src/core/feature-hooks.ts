import type {
  AddressSummary,
  HoursInfo,
  RestaurantRecord,
} from "vornix/api/types/restaurant-types";
import type { PaymentFlow } from "vornix/foundation/payment-flow";
import type { SystemAlert } from "./page-stores";

/** The restaurant that the guest orders from. */
export interface CurrentRestaurant extends Partial<RestaurantRecord> {
  address?: Partial<AddressSummary>;
  currentDayHoursObj?: HoursInfo[] | null;
}

/** A row of the cart that can't be had at the time or the restaurant just chosen. */
export interface UnavailableItem {
  /** Of the row, by which it can be deleted. */
  id?: string;
  productId?: string;
}

export interface UnavailableItems {
  unavailableProducts?: {
    unAvailableItems: UnavailableItem[];
    errorMessage?: string | null;
  } | null;
  /** One for each row, repeated where rows hold the same dish. */
  productsID: (string | undefined)[];
  displayUnavailableItemIssueModal: boolean;
  setDisplayUnavailableItemIssueModal(isShown: boolean): void;
  setUnavailableProducts(items?: UnavailableItem[] | null, message?: string | null): void;
}

export interface ReservationSummary {
  reservationDateinTimestamp?: Date | number | null;
  /** "HH:mm:ss". */
  reservationTime?: string | null;
  noOfGuests?: number | string | null;
  restDetails?: Pick<RestaurantRecord, "restaurantName" | "contactDetail"> | null;
}

/**
 * What `core` itself and the widgets that all features share ask of the stores of features. A slot
 * of the root store has this type until its feature declares the store's own.
 */
export interface FeatureHooks {
  detail?: SystemAlert | null;
  getUserLocations?(): Promise<unknown>;
  loadAndSetWaitlistId?(): Promise<unknown>;
  processUserPreferredLocations?(): RestaurantRecord | null | undefined;
  fetchTimes?(): Promise<unknown>;
  validateGeoFence?(event: unknown, region: unknown): unknown;
  handleOnDeviceNotification?(): unknown;
  showGeoFenceAlert?: boolean;
  deliveryModel?: { setShowTogoDeliveryUnavailableErrorModal(show: boolean): void };

  orderSettingsModel?: {
    currentRestaurant?: CurrentRestaurant | null;
    deliveryOrPickupLocationName?: string;
  };
  menuListModel?: {
    bottomTabsContainReservations?: boolean;
    searchRestaurantsPageSize?: number;
    /** The lists of restaurants then tell whether each has a waitlist. */
    showRestStatusFlag?: boolean;
    menulistItems?: { id: string; name?: string; imageUrl?: string }[] | null;
  };
  unavailableItemsModel?: UnavailableItems;
  handleUnavailableItemsModalCTAClick?(items: UnavailableItem[]): Promise<unknown>;
  handleUnavailableItemsModalCancelClick?(): Promise<unknown>;

  cartModel?: {
    noOfCartItems?: number;
    setItemAddedToCartMessageVisibility?(isShown: boolean): void;
  };
  menuDetailModel?: { menuItem?: { name?: string } | null };

  /** Of an order just placed. */
  shareText?: string;
  clearValues?(): void;

  /** Asks whether a dine-in order placed ahead is to become a pickup. */
  dineInOrderModel?: { setSwitchFromDineInMessageVisibility(isVisible: boolean): void };
  /** The request follows the restaurant that the guest chooses. */
  privateDiningModel?: { selectedRestDetails?: unknown };

  joinWaitlistModel?: { waitListId?: string | null };
  isEditReservation?: boolean;
  reservationModel?: ReservationSummary;

  flow?: PaymentFlow | null;
  isMobilePayFlowActive?: boolean;
  activePaymentTab?: string | null;
  activeOtherOptionTab?: string | null;
  creditCardInfo?: { isCreditCardFormDetailsEmpty: boolean; resetCreditCardModel?(): void };
}
