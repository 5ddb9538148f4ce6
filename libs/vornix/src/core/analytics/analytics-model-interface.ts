/*
 * Lists what pages can use to feed and trigger analytics. The `set…` methods supply source data,
 * the read-only members expose the records built from it, and the `dispatch…` methods report
 * single events. Many events take one optional record of fields, while others take a list of
 * positional values whose order differs between similar methods. Since most of those parameters
 * are optional and share the types `Id` and `Text`, the compiler misses many swapped arguments.
 */
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { SessionId } from "../common/session-id";
import type { DeviceInfo, PageDetails } from "./data-layer/page-record";
import type { ItemOnScreen } from "./data-layer/product-record";
import type { Fields, Id, Text } from "./events/event";
import type { Point } from "./events/pickup-events";

/** The group's own pages use these members. */
export interface AnalyticsModelInterface {
  deviceInfo: DeviceInfo | undefined;
  isEditDelivery: boolean;
  isDeliveryFormDirty: boolean;
  /**
   * Undefined if the record can't be built, so readers must allow for a missing data layer.
   */
  readonly dataLayerJSON: object | undefined;
  readonly location: object | undefined;
  readonly cart: object | undefined;
  readonly page: object | undefined;
  readonly product: object | undefined;
  /**
   * Unlike the records around it, this one is always an object, also for a guest who isn't logged
   * in.
   */
  readonly user: object;
  readonly transaction: object | undefined;
  readonly isLoggedIn: boolean;
  readonly userLoggedInStatus: string;
  readonly deliveryEstimate: unknown;
  /**
   * Undefined until it is set for the first time; null if the caller has explicitly set no
   * session.
   */
  readonly sessionIdData: SessionId | null | undefined;
  getOrderTypeString: (orderType?: number | null) => string;
  /**
   * The keys are product IDs. Each slug is split at "/" to get the categories of a product in the
   * cart and in the transaction.
   */
  menuListMap: Record<string, { breadCrumbSlug?: string }>;
  setSessionDetails: (details: SessionDetails) => void;
  /**
   * A missing restaurant is ignored and doesn't clear the earlier one.
   */
  setRestaurantDetailData: (restaurant?: RestaurantRecord | null) => void;
  /**
   * Replaces the cart, but the last known order number stays if the new cart has none.
   */
  setCartData: (order: CommerceOrder) => void;
  setMenuItemDetailData: (item: ItemOnScreen) => void;
  setUserDetails: (profile: UserProfile) => void;
  setLastOrderDetails: (lastOrder: LastOrder) => void;
  setDeliveryEstimate: (estimate: unknown) => void;
  setWaitListData: (waitList: object) => void;
  setPageAnalyticsDetails: (details: PageDetails) => void;
  setCurbsideTransaction: (transaction: object) => void;
  setCurbsideAnalyticsData: (checkIn: object) => void;
  setAppAttributes: (attributes: AppAttributes) => void;
  setSessionIdData: (data: SessionId | null) => void;
  setReturnWindowDigData: (isFromConfirmation: boolean) => void;
  setChangeErrorPageNameWithoutRD: (isSet: boolean) => void;
  /**
   * The model already calls this when it is created. Another call refreshes `deviceInfo`, and its
   * caller must handle a rejection.
   */
  fetchDeviceInfo: () => Promise<void>;
  dispatchTrackableEventForApp: (label: string) => void;
  dispatchDeliveryModalSelection: (choice: string) => void;

  dispatchMobilePayScan: (data?: Fields) => void;
  dispatchMobilePayCTAClick: (data?: Fields) => void;
  dispatchMobilePayComplete: (data?: Fields) => void;
  dispatchMobilePayError: (data?: Fields) => void;
  dispatchViewWineListEvent: () => void;
  dispatchWineLockerAddedItem: (wineItemName?: Text, price?: Id) => void;
  dispatchWineLockerGiftItem: (userProfileId?: Id) => void;
  dispatchWineLockerAddedKeyholder: (userProfileId?: Id) => void;
  dispatchEClubEvent: (brands?: readonly string[], signupChannel?: Text) => void;
  /**
   * Takes logos where `dispatchEClubEvent` takes brands, and accepts null for the list.
   */
  processEClubEvent: (logos?: readonly string[] | null, signupChannel?: Text) => void;
  dispatchContactUsFormSubmitEvent: (data?: Fields) => void;
  dispatchContactUsConfirmationEvent: (data?: Fields) => void;
  dispatchContactUsErrorEvent: (faultCode?: Id, faultDescription?: Text) => void;
  dispatchReservationStartEvent: (data?: Fields) => void;
  dispatchReservationSubmitEvent: (data?: Fields) => void;
  dispatchReservationCompleteEvent: (data?: Fields) => void;
  dispatchReservationChangeLocationEvent: (data?: Fields) => void;
  dispatchReservationInformationEvent: () => void;
  dispatchReservationCancelEvent: (data?: Fields) => void;
  dispatchReservationConfirmationEvent: (data?: Fields) => void;
  dispatchEditReservationConfirmationEvent: (data?: Fields) => void;
  /**
   * Takes a record of fields. The next method has almost the same name, but takes the values one
   * by one.
   */
  dispatchReservationTimeNotAvailableEvent: (data?: Fields) => void;
  dispatchReservationTimeNotAvailable: (
    reservationLocation?: Id,
    reservationTime?: Text,
    reservationDate?: Text,
    reservationGuests?: Id,
    userProfileId?: Id,
  ) => void;
  dispatchReservationErrorEvent: (faultCode?: Id, faultDescription?: Text) => void;
  dispatchCallForVIPReservationEvent: () => void;
  /**
   * The date comes after the occasion here, whereas `dispatchReservationTimeNotAvailable` has it
   * directly after the time. Arguments can't be copied from one call to the other.
   */
  dispatchReservations: (
    reservationType?: Text,
    reservationLocation?: Id,
    reservationTime?: Text,
    reservationGuests?: Id,
    reservationOccasion?: Text,
    reservationDate?: Text,
    dayOfWeek?: Text,
    reservationPurpose?: Text,
  ) => void;
  /**
   * Has the same first three parameters as `dispatchWaitlistPartyUpdate`, followed by the
   * restaurant number.
   */
  dispatchWaitlistComplete: (
    waitTime?: Text,
    partySize?: Id,
    waitlist_token?: Id,
    restNum?: Id,
  ) => void;
  dispatchWaitlistPartyUpdate: (waitTime?: Text, partySize?: Id, waitlist_token?: Id) => void;
  dispatchWLErrorEvent: (faultCode?: Id, faultDescription?: Text) => void;
  /**
   * The two permissions have different types: the first is a boolean, the second a text.
   */
  dispatchPermissionsForGeoDetect: (
    pushEnabled?: boolean,
    LocationServiceEnabled?: Text,
    restNum?: Id,
  ) => void;
  dispatchPushNotificationEnabled: () => void;
  dispatchCurbsideCheckinEvent: (pageName?: Text, checkIn?: object) => void;
  dispatchCurbsideCheckinErrorEvent: (pageName?: Text, checkIn?: object) => void;
  dispatchCurbsideCTAClick: (data?: Fields) => void;
  dispatchCheckoutEvent: (data?: Fields) => void;
  dispatchOrderErrorEvent: (faultCode?: Id, faultDescription?: Text) => void;
  /**
   * `restId` and `restNum` are separate values of the same type, so the compiler can't detect a
   * swap. The ID comes first in this interface wherever both are passed.
   */
  dispatchOrderConfirmation: (
    orderId?: Id,
    restId?: Id,
    restNum?: Id,
    specialInstruction?: Fields,
  ) => void;
  dispatchPurchase: () => void;
  dispatchOrderConfirmationTakeSurvey: (data?: Fields) => void;
  /**
   * The zip code comes before the state and the country, and the restaurant comes last. All
   * parameters are optional, so a caller must pass undefined for a value that it doesn't have, to
   * keep the later ones in place.
   */
  dispatchOrderConfirmationAccCreat: (
    zipCode?: Text,
    state?: Text,
    country?: Text,
    birthYear?: Id,
    restId?: Id,
    restNum?: Id,
  ) => void;
  dispatchInitialTogoDeliveryModalEvent: () => void;
  dispatchTogoDeliveryQuoteSubmittedEvent: (data?: Fields) => void;
  dispatchTogoDeliveryQuoteShown: (analyticsPayload?: object) => void;
  dispatchTogoDeliveryErrorEvent: (faultCode?: Id, faultDescription?: Text) => void;
  /**
   * Takes 22 positional values. The prices and the currency come before the product, and
   * `totalPrice` directly follows `basePrice`. To pass just `specialInstructions`, a caller must
   * fill the 21 places before it, with undefined where there is no value.
   */
  dispatchAddToCartEvent: (
    menuType?: Text,
    pageType?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
    subCategory3?: Text,
    basePrice?: Id,
    totalPrice?: Id,
    currency?: Text,
    addOnArr?: readonly unknown[] | null,
    productId?: Id,
    productName?: Text,
    productDetails?: Text,
    productSku?: Id,
    recommended?: boolean | null,
    reorder?: boolean,
    isDuplicate?: boolean,
    breadsticks?: Id,
    totalBreadCount?: Id,
    extra?: object,
    cartAddLocation?: Text,
    specialInstructions?: Text,
  ) => void;
  /**
   * Similar to `dispatchAddToCartEvent`, but the product comes before the price here, and there is
   * no total price. The first six parameters are the same; from the seventh on, the order differs.
   */
  dispatchQuickAddEvent: (
    menuType?: Text,
    pageType?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
    subCategory3?: Text,
    productId?: Id,
    productName?: Text,
    sku?: Id,
    basePrice?: Id,
    currency?: Text,
    recommended?: boolean | null,
    reorder?: boolean,
    extra?: object,
  ) => void;
  dispatchFromSmartRecommendationEvent: () => void;
  /**
   * Takes one product, but a list of SKUs, so even a single SKU must be in an array.
   */
  dispatchUpdateCartEvent: (productId?: Id, sku?: readonly Id[], quantity?: number) => void;
  /**
   * Starts with the restaurant, unlike the two methods that add to the cart, and has the price
   * before the product.
   */
  dispatchDeleteCartItemEvent: (
    restaurantId?: Id,
    restNum?: Id,
    basePrice?: Id,
    productId?: Id,
    productSku?: Id,
    productName?: Text,
    breadsticks?: Id,
    totalBreadCount?: Id,
  ) => void;
  dispatchCartViewEvent: (data?: Fields) => void;
  dispatchShowCartEvent: (showCart?: boolean) => void;
  dispatchMenuBrowseEvent: (data?: Fields) => void;
  dispatchUnavailableItemsEvent: (
    restaurantId?: Id,
    restNum?: Id,
    unavailableItems?: readonly Id[],
  ) => void;
  dispatchSetOrderHistoryDataEvent: (orderHistory?: readonly unknown[]) => void;
  /**
   * After the two restaurant values, the menu type and the categories follow in the same order as
   * in `dispatchAddToCartEvent`. The price is followed directly by the product ID, without a total
   * price or a currency.
   */
  dispatchLoadMenuDetailEvent: (
    restaurantId?: Id,
    restNum?: Id,
    menuType?: Text,
    pageType?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
    subCategory3?: Text,
    basePrice?: Id,
    productId?: Id,
    productName?: Text,
    productDetails?: Text,
    recommended?: boolean,
    reorder?: boolean,
    duplicate?: boolean,
    extra?: object,
  ) => void;
  dispatchProductDetailsModalEvent: (
    menuType?: Text,
    productId?: Id,
    productSku?: Id,
    productName?: Text,
    recommended?: boolean,
  ) => void;
  /**
   * Has a fourth parameter for the type, which the similar method for the checkout lacks.
   */
  dispatchGetRecommendationsEvent: (
    restaurantId?: Id,
    restNum?: Id,
    recommended?: readonly unknown[],
    type?: Text,
  ) => void;
  dispatchSmartRecommendationsForCheckoutEvent: (
    restaurantId?: Id,
    restNum?: Id,
    recommended?: readonly unknown[],
  ) => void;
  /**
   * Takes the list, the entry in the list and the product, in the same order as the method that
   * removes a favorite. All three are of type `Id`.
   */
  dispatchSaveToFavoritesEvent: (giftListId?: Id, giftListItemId?: Id, productId?: Id) => void;
  dispatchRemoveFromFavoritesEvent: (giftListId?: Id, giftListItemId?: Id, productId?: Id) => void;
  dispatchMenuSearchAbTestConfirmation: (experience?: unknown) => void;
  dispatchSearchIconClickedConfirmation: () => void;
  dispatchKeywordSearchConfirmation: (
    menuSearchTerm?: Text,
    isSuggested?: boolean,
    menuSearchResultsReturned?: boolean,
  ) => void;
  dispatchSearchResultItemClickedConfirmation: (
    menuSearchTerm?: Text,
    productId?: Id,
    productName?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
  ) => void;
  dispatchLocationSearchModalEvent: (values_0: Point) => void;
  /**
   * Takes the point as an array of numbers, whereas `dispatchSetLocationDataEvent` takes latitude
   * and longitude as two arguments, latitude first.
   */
  dispatchSearchMyLocationEvent: (
    point: readonly number[],
    numberOfResults?: number,
    restaurantIds?: readonly Id[],
  ) => void;
  dispatchSetLocationDataEvent: (latitude?: number, longitude?: number) => void;
  /**
   * The new restaurant comes first and the previous one second. Swapped arguments would compile
   * and report the change in the opposite direction.
   */
  dispatchLocationChangedEvent: (
    newRestaurantNumber?: Id,
    prevResturantNumber?: Id,
    asap?: boolean | null,
  ) => void;
  /**
   * Each flag follows the values that it describes: `locationChanged` after the restaurant,
   * `dateTimeChanged` after the date and time, and `orderTypeChanged` after the order type.
   */
  dispatchLocationConfirmChangeEvent: (
    restaurantId?: Id,
    restNum?: Id,
    locationChanged?: boolean,
    pickupDate?: Text,
    pickupTime?: Text,
    dateTimeChanged?: boolean,
    orderType?: Id,
    orderTypeChanged?: boolean,
  ) => void;
  dispatchTimeConfirmChangeEvent: (date?: Text, time?: Text, asap?: boolean | null) => void;
  /**
   * The date can be a text or a `Date` here; the methods that report a chosen time accept only a
   * text.
   */
  dispatchFetchTimesEvent: (
    restaurantId?: Id,
    restNum?: Id,
    selectedCalendarDate?: Text | Date,
    orderType?: Id,
    asap?: boolean | null,
  ) => void;
  dispatchSetOrderPickupTimeEvent: (date?: Text, time?: Text, asap?: boolean | null) => void;
  /**
   * Puts the restaurant before the date, the time and `asap`, which have the same order as in
   * `dispatchSetOrderPickupTimeEvent`.
   */
  dispatchSetOrderPickupTimeAndLocationEvent: (
    restaurantId?: Id,
    restNum?: Id,
    date?: Text,
    time?: Text,
    asap?: boolean | null,
    extra?: object,
  ) => void;
  dispatchPageViewEvent: (pageName?: Text, mobilePayType?: Text) => void;
  /**
   * The second argument is the source of the page, whereas in `dispatchPageViewEvent` it is the
   * type of mobile payment. Both are texts, so a mix-up compiles.
   */
  dispatchPageViewSourceEvent: (pageName?: Text, pageSource?: Text, orderId?: Id) => void;
  dispatchFormStartEvent: (data?: Fields) => void;
  dispatchFormSubmitEvent: (data?: Fields) => void;
  /**
   * The name of the modal comes third here, but first in `dispatchPopupAppearedEvent`.
   */
  dispatchDisplayModalEvent: (
    modalIntent?: Text,
    modalContent?: Text,
    modalName?: Text,
    productId?: Id,
  ) => void;
  dispatchPopupAppearedEvent: (
    modalName?: Text,
    firstText?: Text,
    restNum?: Id,
    moreTexts?: readonly string[] | null,
    textKey?: Text,
    htmlText?: Text,
    textValues?: Readonly<Record<string, unknown>> | null,
  ) => void;
  dispatchUserChangeLocationEvent: () => void;
  /**
   * Takes an object with named fields, so the previous and the current restaurant can't be swapped
   * by position.
   */
  dispatchUserChangeLocationSuccessEvent: (change: {
    previousRestNumber?: Id;
    currentRestNumber?: Id;
  }) => void;
}
