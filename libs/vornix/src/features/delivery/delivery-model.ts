import { action, computed, observable, observableRef } from "mobx";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { CapacitySlotsResponse } from "vornix/features/cart/times/offered-times";
import { BrandRules } from "vornix/foundation/brand-rules";
import { holidaysOf } from "vornix/foundation/holidays";
import { getLocationObjectDetails, type Place } from "vornix/foundation/location";
import type { ClockTime } from "vornix/foundation/time-kinds";
import {
  clockShowing,
  nowOnRestaurantClock,
  onNewYorkClock,
  type RestaurantClock,
} from "vornix/foundation/time-zones";
import { type DeliveryDay, deliveryDays } from "./delivery-days";
import {
  addressLines,
  addressText,
  type DeliveryLocation,
  isSameAddress,
  locationOf,
  streetOf,
} from "./delivery-location";
import type { DeliveryModelInterface } from "./delivery-model-interface";
import { onlineOrderingHours } from "./ordering-hours";
import { scheduledEstimate, soonestEstimate, type TimeEstimate } from "./time-estimate";

/** Whether a courier brings the order as soon as possible or at a time of the guest's choice. */
export const DeliveryModeType = { ASAP: "asap", LATER: "later" } as const;
export type DeliveryModeType = (typeof DeliveryModeType)[keyof typeof DeliveryModeType];

/** Converts a setting to a number. Returns `usual` if it is missing or empty. */
const numberOf = (setting: string | undefined, usual: number) =>
  setting ? Number(setting) : usual;

/**
 * The state of the delivery pages: the address, the restaurants that deliver there, the courier's
 * quote, and the open dialogs.
 */
export class DeliveryModel implements DeliveryModelInterface {
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  /** A response with a restaurant's times. */
  @observableRef accessor _capacitySlotsResponse: CapacitySlotsResponse | null | undefined;

  constructor(
    readonly platformUtil: PlatformUtil,
    /** True for to-go orders, which a courier delivers. False for catering. */
    readonly isToGo = false,
  ) {}

  // The address

  /** The text in the address field. */
  @persistedUnderscored @observable accessor locationSearchString: string | null = "";
  /** "28.25, -81.5". Null for an address from the order's session, until it has been looked up. */
  @persistedUnderscored @observable accessor selectedUserLocationCoordinates:
    | string
    | null
    | undefined;
  @persistedUnderscored @observableRef accessor selectedUserLocation:
    | DeliveryLocation
    | null
    | undefined;
  /** True if the field contains a complete address, not just typed text. */
  @persistedUnderscored @observable accessor isAddressSelected = false;
  @persistedUnderscored @observable accessor suiteOrApartmentNumber = "";
  @persistedUnderscored @observable accessor selectedAddressType = "none";
  /** The name of a company, a school or the like. */
  @persistedUnderscored @observable accessor otherDetails = "";

  @observableRef accessor addressSuggestions: PlaceSuggestions | never[] | undefined;
  /** The text that `addressSuggestions` belong to. The field may contain a newer one. */
  @observable accessor suggestionsText = "";
  @observable accessor isSearchResultLoading = false;
  @observable accessor isSuggestionsOpen = false;
  @observable accessor isAddressSearchActive = false;

  @actionWrite set suggestionsOpen(isOpen: boolean) {
    this.isSuggestionsOpen = isOpen;
  }

  @action setIsSearchResultLoading(isLoading: boolean) {
    this.isSearchResultLoading = isLoading;
  }

  @action setAddressSuggestionsData(suggestions: PlaceSuggestions | never[], text = "") {
    this.addressSuggestions = suggestions;
    this.suggestionsText = text;
  }

  /** Expects the longitude first, as the map service returns it. */
  @action setSelectedUserLocationCoordinates([longitude, latitude]: [number, number]) {
    this.selectedUserLocationCoordinates = `${latitude}, ${longitude}`;
  }

  /** Also removes the quote, which was for the previous address. */
  @action setSelectedUserLocation(place: Place) {
    this.selectedUserLocation = getLocationObjectDetails(place);
    this.forgetQuote();
  }

  /** Clears what the guest has added to another street's address. */
  @action clearAddressDetails() {
    this.suiteOrApartmentNumber = "";
    this.otherDetails = "";
  }

  @computed get formatedDeliveryAddress(): string {
    return addressLines(this.locationSearchString, this.suiteOrApartmentNumber);
  }

  @computed get allDeliveryAddressTypes(): { label: string; value: string }[] {
    const types = this._appAttributes?.deliveryAddressTypes as Record<string, string> | undefined;
    if (!types) return [];
    const choices = Object.entries(types).map(([value, label]) => ({ label, value }));
    return [{ label: "Select Address Type*", value: "none" }, ...choices];
  }

  get isContinueButtonEnabled() {
    return this.isAddressSelected && (this.isToGo || this.selectedAddressType !== "none");
  }

  get isNonResidentalDeliveryAddressSelected() {
    return !this.isToGo && ["Business", "Other"].includes(this.selectedAddressType);
  }

  // The order's session

  /**
   * Skips the order's address if it is the same as in the last call, because the guest may have
   * picked another one since.
   */
  @action setSessionDetails(details?: SessionDetails | null) {
    const before = this._sessionDetails?.deliveryGroup;
    const delivery = details?.deliveryGroup;
    this._sessionDetails = details;
    if (isSameAddress(before, delivery)) return;
    if (delivery?.address1) {
      if (streetOf(locationOf(delivery)) !== streetOf(this.selectedUserLocation)) {
        this.clearAddressDetails();
        this.forgetQuote();
      }
      this.locationSearchString = this.locationStringFromSessionDetails;
      this.selectedUserLocation = locationOf(delivery);
      this.selectedUserLocationCoordinates = null;
      this.isAddressSelected = true;
    }
    if (delivery?.address2) this.suiteOrApartmentNumber = delivery.address2;
  }

  @computed get locationStringFromSessionDetails(): string {
    return addressText(locationOf(this._sessionDetails?.deliveryGroup));
  }

  /** The number of the order's restaurant. */
  get previousRestaurantNumber() {
    return this._sessionDetails?.restaurantDetails?.restaurantNumber;
  }

  get cateringDeliveryMinOrderAmount() {
    return this._sessionDetails?.cateringDeliveryMinOrderAmountThreshold;
  }

  /** The order's id, from the response that accepted the delivery address. */
  @observable accessor orderId = "";

  // The restaurants

  @observableRef accessor deliveryRestaurantsAvailable: ListedRestaurant[] = [];
  /** The restaurant selected for the delivery. */
  @observableRef accessor deliveryFrom: ListedRestaurant | null | undefined;
  /** Restaurants near the address, to offer for pickup. */
  @observableRef accessor nearbyRestaurants: ListedRestaurant[] | null | undefined;
  @observableRef accessor togoDeliveryRestaurantDetails: RestaurantDetails | null | undefined;
  /** True once a search for delivering restaurants has succeeded. */
  @observable accessor isDeliveryRestaurantApiCallStatus = false;
  /** True if the restaurant doesn't deliver, according to the response with its times. */
  @observable accessor donotDeliver = false;

  @action setTogoDeliveryRestaurantDetails(details?: RestaurantDetails | null) {
    this.togoDeliveryRestaurantDetails = details;
  }

  get togoDeliveryRestaurantName() {
    return this.deliveryFrom?.restaurantName ?? "";
  }

  @computed get togoDeliveryRestaurantAddress(): string {
    const { street1, city, stateCode, zipCode } = this.deliveryFrom?.contactDetail?.address ?? {};
    const region = [stateCode, String(zipCode ?? "").slice(0, 5)].filter(Boolean).join(" ");
    return [street1, city, region].filter(Boolean).join(", ");
  }

  @computed get togoDeliveryOnlineOrderingHours() {
    const details = this.togoDeliveryRestaurantDetails;
    return details ? onlineOrderingHours(details) : undefined;
  }

  // Time and guests

  @observable accessor deliveryMode: DeliveryModeType = DeliveryModeType.ASAP;
  @observable accessor noOfGuests: number | undefined;

  get maximumNumberOfGuestsDelivery() {
    return numberOf(this.configs?.maximumNumberOfGuests, 99);
  }

  /** The delivering restaurant's clock, from the response with its times. */
  @observableRef private accessor loadedClock: RestaurantClock | undefined;

  @action setCapacitySlotsResponse(response?: CapacitySlotsResponse | null) {
    this._capacitySlotsResponse = response;
    const time = response?.currentTime?.time;
    this.loadedClock = time ? clockShowing(onNewYorkClock(time)) : undefined;
  }

  /** The order has no restaurant, or another one, until the courier has been ordered. */
  private get restaurantClock() {
    return this.loadedClock ?? this._sessionDetails?.restaurantDetails;
  }

  getHolidayList(): ClockTime<Date>[] {
    const { restaurantClosed, restaurantHolidays } = this._capacitySlotsResponse ?? {};
    return [...(restaurantClosed ? [this.restaurantNow] : []), ...holidaysOf(restaurantHolidays)];
  }

  /** Not `@computed`, because it depends on the current time. */
  get availableDates(): DeliveryDay[] {
    return deliveryDays(this.extDeliveryScheduleDays, this.restaurantNow, this.getHolidayList());
  }

  get restaurantNow() {
    return nowOnRestaurantClock(this.restaurantClock);
  }

  get extDeliveryScheduleDays() {
    return numberOf(this.configs?.extDeliveryScheduleDays, 7);
  }

  /** The setting is a boolean or a text. */
  get extDeliveryScheduledEnabled() {
    return String(this.configs?.extDeliveryScheduledEnabled) === "true";
  }

  // The courier's quote and delivery

  @persisted @observableRef accessor _quoteData: DeliveryQuote | null | undefined;
  @observableRef accessor togoDeliveryOrderDetails: unknown;
  @observable accessor showQuote = false;

  get togoDeliveryQuote() {
    return this._quoteData;
  }

  @action setTogoDeliveryQuote(quote?: DeliveryQuote | null) {
    this._quoteData = quote;
  }

  @action forgetQuote() {
    this._quoteData = null;
    this.showQuote = false;
  }

  @action setTogoDeliveryOrderDetails(details: unknown) {
    this.togoDeliveryOrderDetails = details;
  }

  @computed get timeEstimate(): TimeEstimate | undefined {
    if (!this._quoteData) return undefined;
    return this.deliveryMode === DeliveryModeType.LATER
      ? scheduledEstimate(this._quoteData, this.restaurantClock)
      : soonestEstimate(this._quoteData, this.configs);
  }

  /** Resets the page for choosing a time. */
  @action reset() {
    this.showQuote = false;
    this.deliveryMode = DeliveryModeType.ASAP;
  }

  // Pages and dialogs

  @observable accessor showPickupBtn = false;
  /** Replaces the delivery's details with restaurants for pickup. */
  @observable accessor isUnableDeliveryLocationPage = false;
  @observable accessor isUnableDeliveryModelOpen = false;
  @observable accessor isSelectRestaurantPopupOpen = false;
  @observable accessor showTogoDeliveryFetchTimesErrorModal = false;
  @observable accessor showTogoDeliveryUnavailableErrorModal = false;

  @action setShowTogoDeliveryFetchTimesErrorModal(isShown: boolean) {
    this.showTogoDeliveryFetchTimesErrorModal = isShown;
  }

  @action setShowTogoDeliveryUnavailableErrorModal(isShown: boolean) {
    this.showTogoDeliveryUnavailableErrorModal = isShown;
  }

  // The brand and the servers' settings

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  private get configs() {
    return this._appAttributes?.configs;
  }

  get brandCodeInfo() {
    return this._appAttributes?.concept;
  }

  get checkoutShippingPriceTooltip() {
    return this.configs?.checkout_shipping_price_tooltip;
  }

  get showDeliveryTextureBg() {
    return new BrandRules(this._appAttributes?.currentConceptCode).deliveryTextureBg();
  }
}
