/*
 * Holds the state of the current order in MobX and derives what the pages show from it. Setters
 * replace the session, the restaurant and the chosen type. `orderType` combines the chosen type
 * with the session's, and most other values branch on it: the place, the time, the threshold and
 * the need to confirm. The base class `RestaurantSearch` adds the location search and supplies the
 * platform and the app's attributes. Session and restaurant may be null at any time, so the
 * derived values fall back to an empty text, false, 0 or undefined.
 */
import { action, computed, observable, observableRef } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import { BrandRules } from "vornix/foundation/brand-rules";
import { _getFormattedDate } from "vornix/foundation/dates";
import { getEnvProps } from "vornix/foundation/environment";
import { holidaysOfThisWeek, isClosedForHoliday } from "vornix/foundation/holidays";
import { constructRestaurantDetailsUrl } from "vornix/foundation/location";
import { ORDER_TYPES, resolveOrderType } from "vornix/foundation/order-types";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { nowOnRestaurantClock, onRestaurantClock } from "vornix/foundation/time-zones";
import { happyHourPath } from "../happy-hour-path";
import { phoneOfType } from "../phone-of-type";
import { readHeaderNavigation } from "./header-navigation";
import { deliveryAddress, restaurantAddress } from "./order-places";
import type { OrderSettingsModelInterface } from "./order-settings-model-interface";
import { RestaurantSearch } from "./restaurant-search";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

/** The settings of the order: its restaurant, type, place and time, and which dialogs are open. */
export class OrderSettingsModel extends RestaurantSearch implements OrderSettingsModelInterface {
  /**
   * Tracked by reference, like the restaurant below: derived values follow when a new object is
   * set, not when a field inside the old one changes.
   */
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor currentRestaurant: RestaurantDetails | null = null;
  @observable accessor _orderTypeValue: number | null | undefined;
  @observable accessor _currentOrderType: number = TOGO_PICKUP;

  @action setSessionDetails(details: SessionDetails | null) {
    this._sessionDetails = details;
  }

  @action setRestaurantDetailData(restaurant: RestaurantDetails | null) {
    this.currentRestaurant = restaurant;
  }

  // The type of the order

  @action setOrderTypeValue(type?: number | null) {
    this._orderTypeValue = type;
  }

  /**
   * The type that was set doesn't simply win: a pickup gives way to a delivery in the session,
   * whereas ORDER_AHEAD overrides it.
   */
  @computed get orderType() {
    return resolveOrderType(this._orderTypeValue, this._sessionDetails);
  }

  /** The type that is selected in the order settings. It may differ from `orderType`. */
  get currentOrderType(): number {
    return this._currentOrderType;
  }

  /**
   * Null and undefined keep the present type, so a selection can be replaced but not cleared.
   */
  @actionWrite set currentOrderType(type: number | null | undefined) {
    this._currentOrderType = type ?? this._currentOrderType;
  }

  @computed get isTogoDeliveryOrder() {
    return this.orderType === TOGO_DELIVERY;
  }

  /** True for catering of either kind, delivery or pickup. */
  @computed get isCateringDeliveryOrder() {
    return this.orderType === CATERING_DELIVERY || this.orderType === CATERING_PICKUP;
  }

  @computed get isDineInEnabled() {
    return this.orderType === ORDER_AHEAD;
  }

  get isOrderSettingsReadOnly() {
    return this.isDineInEnabled;
  }

  /**
   * Unlike `isCateringDeliveryOrder`, this leaves out catering pickups, which have no delivery
   * address or delivery time to show.
   */
  private get isDelivered() {
    return this.orderType === CATERING_DELIVERY || this.orderType === TOGO_DELIVERY;
  }

  // Order types to choose from

  private get brandRules() {
    // Built anew at each read, so the rules follow the concept code that is configured at that
    // moment.
    return new BrandRules(ApiServices.Config.getConceptCode());
  }

  get supportedOrderTypes() {
    return this.brandRules.availableOrderTypes();
  }

  get alwaysShowOrderType() {
    return Boolean(this.brandRules.alwaysShowOrderType());
  }

  get isPickupOrderAvailable() {
    return Boolean(this.supportedOrderTypes?.includes(TOGO_PICKUP));
  }

  /**
   * Needs both features. A restaurant that isn't set, or has no features, counts as unavailable.
   */
  @computed get isTogoDeliveryAvailable() {
    const { externalDeliveryEnabled, onlineTogoEnabled } = this.currentRestaurant?.features ?? {};
    return Boolean(externalDeliveryEnabled && onlineTogoEnabled);
  }

  get isCateringDeliveryAvailable() {
    // Only the exact text "true" turns deliveries off. A variable that isn't set leaves the
    // decision to the app's attributes, and until those are there the answer is false.
    const isTurnedOff = getEnvProps().DELIVERY_FLOW_DISABLED === "true";
    return !isTurnedOff && Boolean(this._appAttributes?.cateringDeliveryEnabled);
  }

  // The restaurant

  @observable accessor restPhoneNumber: string | undefined;
  /** The number of the restaurant to which the order is being moved. */
  @observable accessor resturantSelectedForChangeNumber: string | number | null | undefined;

  get currentRestaurantId() {
    return this.currentRestaurant?.atgRestaurantId;
  }

  @computed get isPermanentlyClosed() {
    return Boolean(this.currentRestaurant?.features?.isPermanentlyClosed);
  }

  /**
   * Gives the "Primary" entry as it is stored, punctuation included, such as "407.555.0100", or an
   * empty text if there is none.
   */
  @computed get resturantPhoneNumberWithCountryCode() {
    const phones = this.currentRestaurant?.contactDetail.phoneDetail;
    return phoneOfType(phones, "Primary")?.phoneNumber ?? "";
  }

  /** Returns a text such as "(555) 123-4567". The text is empty unless the value has ten digits. */
  formatPhoneNumber(value: unknown): string {
    // `String` lets any value through: undefined becomes a word without digits and so ends as an
    // empty text.
    const digits = String(value).replace(/\D/g, "");
    // Calls the imported function of the same name, not this method.
    return digits.length === 10 ? formatPhoneNumber(digits) : "";
  }

  @computed get resturantDestUrl() {
    if (!this.currentRestaurant) return "";
    const { contactDetail, restaurantName: name, restaurantNumber: id } = this.currentRestaurant;
    const { stateCode: state, city } = contactDetail.address;
    return constructRestaurantDetailsUrl({ state, city, name, id });
  }

  @computed get happyHourLink() {
    const isApp = this.platformUtil.PLATFORM_TYPE === PlatformType.APP;
    const restaurant = this.currentRestaurant;
    // Falsy in two cases, if the restaurant doesn't show a happy hour or if its state, city or
    // number is missing. Both lead to the general page.
    const page = restaurant?.features?.showHappyHour && happyHourPath(restaurant);
    const path = page ? `/happy-hour/${page.join("/")}` : "/menu-listing/happy-hour";
    return `${path}${isApp ? "?happyhoursource=app" : ""}`;
  }

  /**
   * These two functions take the time zone and the holidays as arguments and need nothing from the
   * model, so they can be passed on without binding.
   */
  isRestaurantClosed = isClosedForHoliday;
  getrestaurantCurrentWeekClosedStatus = holidaysOfThisWeek;

  @action setRestPhoneNumber(phone: string) {
    this.restPhoneNumber = phone;
  }

  @action setResturantSelectedForChangeNumber(number?: string | number | null) {
    this.resturantSelectedForChangeNumber = number;
  }

  // Place and time of the pickup or delivery

  @observable accessor _deliveryOrderPartySize: number | undefined;
  @observable accessor _locationTimeConfirmed = false;
  @observable accessor pickupDateTimeSelected = false;

  @computed get deliveryOrPickupLocationName() {
    // Applies to pickups too: a restaurant without a session gives no name.
    if (!this._sessionDetails) return "";
    if (this.isDelivered) return this._sessionDetails.deliveryGroup?.address1 ?? "";
    return this.currentRestaurant?.restaurantName ?? "";
  }

  @computed get deliveryOrPickupLocationAddress() {
    const delivery = this._sessionDetails?.deliveryGroup;
    // A pickup's session may still hold a delivery group, so the order's type has to be checked as
    // well.
    return delivery && this.isDelivered ? deliveryAddress(delivery) : "";
  }

  @computed get deliveryRestaurantAddress() {
    if (!this.currentRestaurant || !this.isTogoDeliveryOrder) return "";
    return restaurantAddress(this.currentRestaurant);
  }

  /**
   * Not computed, because the result depends on the present time, which MobX doesn't track. A
   * cached "Today" could outlast the day.
   */
  get deliveryOrPickupTime() {
    const { deliveryGroup, restaurantDetails } = this._sessionDetails ?? {};
    const time = deliveryGroup?.deliveryServiceDateTime?.time;
    // Without this return, a delivery with no chosen time would go on to be formatted as a date.
    if (!time || !this.isDelivered) return "";
    // Both times are put on the clock of the session's restaurant, so that "Today" means the day
    // there and not on the guest's device.
    const now = nowOnRestaurantClock(restaurantDetails);
    return _getFormattedDate(onRestaurantClock(time, restaurantDetails), true, now);
  }

  @computed get deliverynumberofGuest() {
    // `||` also skips 0: a count of 0 with a party of 12 in the session gives 12.
    return this._deliveryOrderPartySize || this._sessionDetails?.deliveryGroup?.partySize || 0;
  }

  /** Deliveries and dine-in orders need no confirmation. */
  @computed get locationTimeConfirmed() {
    return this.isDelivered || this.isDineInEnabled || this._locationTimeConfirmed;
  }

  @action setDeliveryOrderPartySize(count?: number) {
    this._deliveryOrderPartySize = count;
  }

  /**
   * Matters only while the order is neither a delivery nor dine-in. The flag isn't reset when the
   * type changes.
   */
  @action setLocationTimeConfirmData(isConfirmed: boolean) {
    this._locationTimeConfirmed = isConfirmed;
  }

  @action setPickupDatetimeselected(isSelected: boolean) {
    this.pickupDateTimeSelected = isSelected;
  }

  // Amounts, messages and links

  /** Guests should order by phone if their order reaches this amount. */
  @computed get togoThresholdAmount() {
    switch (this.orderType) {
      case TOGO_PICKUP:
        return this._sessionDetails?.orderAmountThreshold;
      case CATERING_PICKUP:
        return this._sessionDetails?.cateringPickupOrderAmountThreshold;
      // The only amount that comes from the restaurant. The session supplies the others.
      case CATERING_DELIVERY:
        return this.currentRestaurant?.catDeliveryMaxOrderAmount;
      case ORDER_AHEAD:
        return this._sessionDetails?.orderAheadOrderAmountThreshold;
      // Covers to-go deliveries, gift cards and an order without a type.
      default:
        return undefined;
    }
  }

  get cateringDeliveryMinOrderAmount() {
    return this._sessionDetails?.cateringDeliveryMinOrderAmountThreshold;
  }

  /**
   * True for exactly the types that have a case in `togoThresholdAmount`, so a type added to one
   * belongs in the other.
   */
  @computed get showCartMessage() {
    return this.orderType === TOGO_PICKUP || this.isCateringDeliveryOrder || this.isDineInEnabled;
  }

  get checkoutShippingPriceTooltip() {
    return this._appAttributes?.configs.checkout_shipping_price_tooltip;
  }

  /**
   * Computed, so that while the value is observed the text is parsed again only after the
   * attributes change.
   */
  @computed get headerNavigation() {
    return readHeaderNavigation(this._appAttributes?.configs.headerNavigation);
  }

  // Open dialogs and loading flags

  @observable accessor showRestaurantSearchModal = false;
  /**
   * The flags are independent: opening one dialog doesn't close another.
   */
  @observable accessor showOrderSettingsConfirmationModal = false;
  @observable accessor showTimeSidebar = false;
  @observable accessor showPickupConfirmModal = false;
  @observable accessor isDeliveryMessageVisible = false;
  @observable accessor confirmTimeLocationLoader = false;
  @observable accessor deliveryToPickupConfirmationLoader = false;

  @action setPickupConfirmModalToggle(show: boolean) {
    this.showPickupConfirmModal = show;
  }

  @action setDeliveryMessageVisibility() {
    this.isDeliveryMessageVisible = !this.isDeliveryMessageVisible;
  }

  @action toggleConfirmTimeLocationLoader(isBusy: boolean) {
    this.confirmTimeLocationLoader = isBusy;
  }

  @action toggleDeliveryToPickupConfirmationLoader(isBusy: boolean) {
    this.deliveryToPickupConfirmationLoader = isBusy;
  }
}
