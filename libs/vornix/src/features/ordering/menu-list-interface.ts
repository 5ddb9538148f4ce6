import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { ProductDetail } from "vornix/api/types/menu-details-types";
import type { Favorites, Menu } from "vornix/api/types/menu-types";
import type { CommerceOrder, PickupConfirmation } from "vornix/api/types/order-types";
import type {
  ListedRestaurant,
  RestaurantDetails,
  RestaurantRecord,
} from "vornix/api/types/restaurant-types";
import type { PickupTimes } from "vornix/api/types/times-types";
import type { ProfileOrder, SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { Position } from "vornix/core/platform-util";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { CartModel } from "vornix/features/cart/items/cart-model";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import type { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { MenuListModel } from "vornix/features/menu/listing/menu-list-model";
import type { OrderTypeSelectionOptInModel } from "vornix/features/menu/listing/order-type-selection-opt-in-model";
import type { SearchModel } from "vornix/features/menu/listing/search-model";
import type { OrderHistoryModel } from "vornix/features/orders/history/order-history-model";
import type { OrderSettingsModel } from "vornix/features/restaurants/order-settings/order-settings-model";
import type { LocationSearchEntry } from "vornix/features/restaurants/order-settings/place-search";
import type { DateValue } from "vornix/foundation/dates";
import type { Coordinates } from "vornix/foundation/location";
import type { DialogDescription } from "./dialog";
import type { RefusedLine } from "./errors/unavailable-lines";
import type { FETCH_TIME_TYPE } from "./fetch-time-type";
import type { DishRecommendationsRequest } from "./menu/recommendations";

/** The group's own pages use these members. */
export interface MenuListInterface {
  // The kind of page for which the store was created
  readonly fromConfirmation: boolean;
  readonly fromRestDetails: boolean;
  readonly fromLocationSearch: boolean;
  readonly fromPrivateDining: boolean;
  readonly fromMyAccount: boolean;
  readonly fromEclub: boolean;
  readonly fromMenuList: boolean;

  // Models
  readonly menuListModel: MenuListModel;
  readonly orderHistoryModel: OrderHistoryModel;
  readonly orderSettingsModel: OrderSettingsModel;
  readonly timeModel: TimeModel;
  readonly breadSticksModel: BreadSticksModel;
  readonly cartModel: CartModel;
  readonly searchModel: SearchModel;
  readonly unavailableItemsModel: UnavailableItemsModel;
  readonly orderTypeSelectionOptInModel: OrderTypeSelectionOptInModel;
  readonly menuDetailModel: MenuDetailModel;
  menuQuickAddModel: MenuDetailModel;
  menuEditModel: MenuDetailModel;
  appMessages: Messages;
  analyticsModel: AnalyticsModel;

  // Other values
  appAttributes: AppAttributes | null;
  loading: { menuList: boolean };
  menuList: Menu | null;
  restaurantSearchResults: ListedRestaurant[] | undefined;
  showSearchThisArea: boolean;
  cartItemCount: number | null | undefined;
  isCartShown: boolean;
  showHeaderHamburgerMenu: boolean;
  showGeoFenceAlert: boolean;
  byPassGeofenceOrderStatus: boolean;
  locationTimeExplicitlySelected: boolean;
  isOrderHistoryLoading: boolean;
  userUniqueId: string | null;

  // The platform
  readonly currentChannel: "APP" | "WEB";
  marketingCloudVisitorId: () => string | undefined;

  // The restaurant
  readonly restaurantId: string | undefined;
  readonly restaurantNumber: string | undefined;
  processUserPreferredLocations: () => RestaurantRecord | undefined;
  readonly isLocationSelectionMandatory: boolean;
  readonly escapeLocationSelectionForDIPO: boolean;
  readonly locationData: Position | null;
  setLocationData: (position?: Position | null) => void;
  readonly enableGeoFence: boolean;
  readonly geoFenceLocationRadius: number;
  readonly customMapMarker: string | undefined;
  readonly mapStyle: string | undefined;

  // The order
  readonly isDipo: boolean;
  readonly showDateAndTime: boolean;
  readonly hidePickupTime: boolean;
  readonly locationTimeConfirmExpiredThreshold: number;

  // Recommendations
  readonly menuDetailsRecommendationsThreshold: number;
  readonly menuDetailsRecommendationsMboxName: string | undefined;
  readonly upsellRecommendationsThreshold: number;
  readonly upsellRecommendationsMboxName: string | undefined;
  readonly menuBrowsesmartRecThreshold: number;
  readonly frequentlyOrderedRecommendationsMboxName: string | undefined;
  readonly frequentlyOrderedRecommendationsThreshold: number;
  readonly guestPicksRecommendationsMboxName: string | undefined;

  // Life cycle
  storeReset: () => Promise<void>;

  // Reacting to the rest of the app
  _processAppAttributes: (attributes: AppAttributes | null) => void;
  _processSessionDetails: (session: SessionDetails | null) => Promise<void>;
  processSessionPickupDateTime: (details: SessionDetails) => void;
  processSessionLocationConfirmed: (confirmed?: PickupConfirmation | null) => Promise<void>;
  validateSessionRequestedPickupTime: (session: SessionDetails | null) => Promise<void>;
  processSelectedRestaurant: (restaurant: RestaurantDetails) => Promise<void>;
  _processUserProfile: (isLoggedIn: boolean) => Promise<void>;

  // Choosing a restaurant
  selectRestaurant: (
    number: string | number,
    asap?: boolean | null,
    setsTime?: boolean,
    isDineIn?: boolean,
  ) => Promise<boolean>;
  prepareLocation: (session: SessionDetails | null) => Promise<void>;
  _loadCookiedLocation: (number?: string | number) => Promise<boolean>;
  selectNearestRestaurant: () => Promise<boolean>;
  _parseChangeLocationError: (
    failure: unknown,
    number: string | number,
  ) => Promise<DialogDescription | null | undefined>;
  openLocationSearchModal: () => Promise<void>;
  waitlistWhenRestaurantClosed: () => Promise<void>;
  restaurantsAndShowErrWaitlist: () => Promise<never>;

  // Searching restaurants
  searchRestaurants: (point: Coordinates, withDistances?: boolean) => Promise<void>;
  searchRestaurantsWithoutDistanceCalculations: (point: Coordinates) => Promise<void>;
  _searchRestaurants: (point: Coordinates, withDistances?: boolean) => Promise<void>;
  getAllRestaurants: (ofState?: string | number) => Promise<void>;
  filterNotTogoRestaurants: (restaurants: ListedRestaurant[]) => ListedRestaurant[];
  searchRestaurantsUsingText: (text: string) => Promise<void>;
  searchAddressSuggestions: (text: string) => Promise<void>;
  searchRestaurantsWithUserLocation: () => Promise<void>;
  fetchRestaurantsForSearchString: () => Promise<void>;
  getStateBasedOnCoords: (
    latitude: number,
    longitude: number,
  ) => Promise<never[] | PlaceSuggestions>;
  setStateBasedOnUserCoords: () => Promise<void>;
  reCalculateRestaurantsLocalTime: () => ListedRestaurant[];
  restSearchResultsWithIsfavorite: (
    restaurants?: ListedRestaurant[],
  ) => ListedRestaurant[] | undefined;
  readonly locationCoordsArrayForMap: ListedRestaurant[] | undefined;
  getLocationSearchTabs: () => {
    isNearbyThreeTabLocationsTab: boolean;
    isFavoriteLocationsTab: boolean;
    isRecentLocationsTab: boolean;
  };
  saveRecentLocationSearchEntry: (entry: LocationSearchEntry) => Promise<void>;
  populateRecentLocationSearchKeywords: () => Promise<void>;
  saveToMyLocations: (number: string | number) => Promise<void>;
  saveWaitlistRestaurantToMyLocations: (number: string | number) => Promise<void>;
  openMyLocationSlider: () => Promise<void>;

  // Order types
  showSwitchToGoPopupForJW: (restaurantName: string, followUp?: (() => unknown) | null) => void;
  showSwitchToGoPopupForVM: (
    to: { restaurantName: string; restaurantNum: string | number; isAsapSelected?: boolean | null },
    followUp?: (() => unknown) | null,
  ) => void;
  showSwitchToGoPopup: (
    to: { restaurantNumber: string | number; isAsapSelected?: boolean | null },
    followUp?: (() => unknown) | null,
  ) => void;
  handleExternalDeliveryNotEnabled: (
    isShown?: boolean,
    offersDelivery?: boolean,
    number?: string | number,
    flow?: string,
    followUp?: (() => unknown) | null,
  ) => Promise<DialogDescription | null>;
  switchBetweenExternalDeliveryEnabledLocations: (number: string | number) => Promise<void>;
  readonly orderTypeDescription: string;
  readonly showTogoDeliveryModal: boolean;

  // The menu and its dishes
  _loadPageData: () => Promise<void>;
  _loadAvailability: () => Promise<void>;
  _loadRecommendations: () => Promise<void>;
  _getRecommendationsFromApi: () => Promise<void>;
  getRecommendations: (request: DishRecommendationsRequest) => Promise<void>;
  loadMenuDetail: (
    itemId: string,
    categorySlug?: string,
    isFromRecommended?: boolean,
  ) => Promise<void>;
  prepareMenuDetailsDataFromMenuList: (itemId: string) => ProductDetail | undefined;
  isMenuOrSubCategory: (slug: string) => "CATEGORY" | "MENU" | undefined;
  readonly breadCrumbLinks: {
    categoryName: { name: string; link: string };
    subCategoryName: { name: string; link: string };
    subSubCategoryName: { name: string; link: string };
  };
  _loadFrequentlyOrderedItem: () => Promise<void>;
  _getUserFavorites: () => Promise<Favorites>;
  saveToFavorites: (productId: string) => Promise<void>;
  removeFromFavorites: (productId: string) => Promise<void>;

  // The order's time
  fetchTimes: (
    date?: DateValue | null,
    reason?: FETCH_TIME_TYPE,
    isNextDay?: boolean,
    restaurantNumber?: string | number,
  ) => Promise<boolean>;
  setOrderPickupTime: (time?: DateValue | null, validateCartItems?: boolean) => Promise<boolean>;
  _setOrderPickupTime: (time?: DateValue | null, validateCartItems?: boolean) => Promise<void>;
  setOrderPickupTimeAndLocation: (
    time?: DateValue | null,
    restaurantNumber?: string | number,
    unused?: unknown,
  ) => Promise<void>;
  _setOrderPickupTimeAndLocation: (
    time?: DateValue | null,
    restaurantNumber?: string | number,
    orderType?: number,
  ) => Promise<void>;
  _showOrderPickupTimeError: (failure: unknown) => Promise<void>;
  _handleAsapNotAvailablePickup: () => Promise<DialogDescription>;
  advanceDateIfNeeded: (
    isNextDay: boolean | undefined,
    reason: FETCH_TIME_TYPE | undefined,
    date: DateValue,
    response: PickupTimes,
  ) => Promise<void>;
  getTimeSlotsBasedOnLeadTime: (minutes: number) => Promise<void>;
  setCateringDeliveryPartySize: (partySize: number, orderId?: string | null) => Promise<void>;
  timeLocationConfirmation: (productId: string, type?: string, isFrom?: string) => Promise<void>;
  onLocationTimeConfirm: (skipsPending?: boolean) => Promise<void>;
  onLocationConfirmChange: () => Promise<void>;
  onTimeConfirmChange: () => Promise<void>;
  deliveryToPickupSwitch: (opensMenu?: boolean, number?: string | number) => Promise<boolean>;
  showCateringDeliveryAnonymousErrorDialog: () => void;
  readonly displayDate: [day: string, time: string | undefined];

  // The cart
  addToCart: (
    productId?: string,
    type?: string,
    isSimpleProduct?: boolean,
    isFrom?: string,
    isRecommended?: boolean,
  ) => Promise<void>;
  prePareMenuItemForQuickAdd: (
    productId: string,
    isSimple?: boolean,
    isFrom?: string,
    isRecommended?: boolean,
  ) => Promise<void>;
  addRecommendedItemToCart: (
    productId: string,
    isSimple?: boolean,
    isFrom?: string,
  ) => Promise<void>;
  getModelFromType: (type?: string) => MenuDetailModel;
  updateQuantity: (quantity: number, type?: string) => void;
  prepareForCartItemEdit: (row: CartItemRow) => Promise<void>;
  editCartItem: (row: CartItemRow) => Promise<void>;
  updateCart: () => Promise<void>;
  toggleItemCourse: (row: CartItemRow) => Promise<void>;
  deleteCartItem: (row: CartItemRow) => Promise<void>;
  duplicateCartItem: (row: CartItemRow) => Promise<void>;
  deleteMultipleCartItem: (refused: RefusedLine[]) => Promise<void>;
  clearCart: () => Promise<boolean>;
  _loadCart: () => Promise<void>;
  callOrderDetailsOnCartOprn: () => Promise<void>;
  _setOrderTypeValue: (order: CommerceOrder) => void;
  _getLocationTimePayloadForAddToCart: () => {
    asapSelected: boolean | undefined;
    requestedPickupDate: string | null;
    requestedPickupTime: string;
    orderType: number;
  };
  populateCartDetails: (order?: CommerceOrder | null) => void;
  checkCartValidity: () => boolean;

  // Arrival at the restaurant
  validateGeoFence: (event: unknown, region: unknown, isSilent?: boolean) => Promise<void>;
  notifyGuestArrival: (check: CheckSummary) => Promise<void>;
  handleOnDeviceNotification: () => Promise<void>;
  removePOSTokenFromLocalStorage: () => Promise<void>;
  readonly enableGeoFencePushNotification: boolean;

  // Error dialogs
  handleOrderError: (failure: unknown, isReorder?: boolean) => Promise<void>;
  _showCheckoutError: (failure: unknown) => Promise<void>;
  _parseCartError: (failure: unknown, isReorder?: boolean) => Promise<DialogDescription | null>;
  _parseOrderPickupTimeError: (failure: unknown) => Promise<DialogDescription>;
  _parseCheckoutErrors: (failure: unknown) => Promise<DialogDescription | null>;
  parseOrderError: (failure: unknown, isReorder?: boolean) => Promise<DialogDescription | null>;
  handleUnavailableItemsModalCTAClick: (refused: RefusedLine[]) => Promise<void>;
  handleUnavailableItemsModalCancelClick: () => Promise<void>;

  // Past orders
  reOrderAddToCart: (orderId: string, itemId: string) => Promise<void>;
  reOrderAddAllToCart: (orderId: string) => Promise<void>;
  _doReAddToCart: (isReorder: boolean) => Promise<void>;
  getAndSetOrderHistoryForReorder: (orderId: string, force?: boolean) => Promise<void>;
  getAndSetOrderHistoryItemSummary: (orderId: string) => Promise<void>;
  checkAndGetOrderDetailsForOrderHistoryItem: (orderId: string) => Promise<LastOrder | null>;
  fetchRecentOrdersFromLocalStorage: () => Promise<void>;
  _getUserProfileOrders: () => Promise<ProfileOrder[]>;
  _getOrderHistory: () => Promise<LastOrder[]>;

  // Starting the checkout
  _loadSmartRecommendationForCheckOut: () => Promise<void>;
  doCheckout: () => Promise<void>;
  tryCheckout: () => Promise<void>;
  saveSmartRecommendationCheckOutSession: (value: string) => Promise<void>;
  loadSmartRecommendationCheckOutConfirmationData: () => Promise<boolean>;

  // Helpers for screens
  dispatchInitialUserLocationModal: () => void;
  dispatchCartViewEvent: () => void;
  dispatchMenuBrowseEvent: () => void;
  getWaitlistId: () => Promise<string | null>;
  getPDFMenuURL: () => Promise<void>;
  menuSearchDebounceHandler: (text?: string) => void;
}
