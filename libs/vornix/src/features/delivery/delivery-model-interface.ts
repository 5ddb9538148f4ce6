import type { PlaceSuggestions } from "vornix/api/services/location-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { CapacitySlotsResponse } from "vornix/features/cart/times/offered-times";
import type { Place } from "vornix/foundation/location";
import type { DeliveryDay } from "./delivery-days";
import type { DeliveryLocation } from "./delivery-location";
import type { DeliveryModeType } from "./delivery-model";
import type { OrderingHours } from "./ordering-hours";
import type { TimeEstimate } from "./time-estimate";

/** The group's own pages use these members. */
export interface DeliveryModelInterface {
  readonly isToGo: boolean;

  // The address
  locationSearchString: string | null;
  selectedUserLocationCoordinates: string | null | undefined;
  selectedUserLocation: DeliveryLocation | null | undefined;
  isAddressSelected: boolean;
  suiteOrApartmentNumber: string;
  selectedAddressType: string;
  otherDetails: string;
  addressSuggestions: PlaceSuggestions | never[] | undefined;
  isSearchResultLoading: boolean;
  isSuggestionsOpen: boolean;
  isAddressSearchActive: boolean;
  suggestionsOpen: boolean;
  setIsSearchResultLoading: (isLoading: boolean) => void;
  setAddressSuggestionsData: (suggestions: PlaceSuggestions | never[], text?: string) => void;
  setSelectedUserLocationCoordinates: (coordinates: [number, number]) => void;
  setSelectedUserLocation: (place: Place) => void;
  readonly formatedDeliveryAddress: string;
  readonly allDeliveryAddressTypes: { label: string; value: string }[];
  readonly isContinueButtonEnabled: boolean;
  readonly isNonResidentalDeliveryAddressSelected: boolean;

  // The order's session
  setSessionDetails: (details?: SessionDetails | null) => void;
  readonly locationStringFromSessionDetails: string;
  readonly previousRestaurantNumber: string | number | undefined;
  readonly cateringDeliveryMinOrderAmount: number | undefined;
  orderId: string;

  // The restaurants
  deliveryRestaurantsAvailable: ListedRestaurant[];
  deliveryFrom: ListedRestaurant | null | undefined;
  nearbyRestaurants: ListedRestaurant[] | null | undefined;
  togoDeliveryRestaurantDetails: RestaurantDetails | null | undefined;
  isDeliveryRestaurantApiCallStatus: boolean;
  donotDeliver: boolean;
  setTogoDeliveryRestaurantDetails: (details?: RestaurantDetails | null) => void;
  readonly togoDeliveryRestaurantName: string;
  readonly togoDeliveryRestaurantAddress: string;
  readonly togoDeliveryOnlineOrderingHours: OrderingHours | undefined;

  // Time and guests
  deliveryMode: DeliveryModeType;
  noOfGuests: number | undefined;
  readonly maximumNumberOfGuestsDelivery: number;
  setCapacitySlotsResponse: (response?: CapacitySlotsResponse | null) => void;
  getHolidayList: () => Date[];
  readonly availableDates: DeliveryDay[];
  readonly extDeliveryScheduleDays: number;
  readonly extDeliveryScheduledEnabled: boolean;

  // The courier's quote and delivery
  togoDeliveryOrderDetails: unknown;
  showQuote: boolean;
  readonly togoDeliveryQuote: DeliveryQuote | null | undefined;
  setTogoDeliveryQuote: (quote?: DeliveryQuote | null) => void;
  setTogoDeliveryOrderDetails: (details: unknown) => void;
  readonly timeEstimate: TimeEstimate | undefined;
  reset: () => void;

  // Pages and dialogs
  showPickupBtn: boolean;
  isUnableDeliveryLocationPage: boolean;
  isUnableDeliveryModelOpen: boolean;
  isSelectRestaurantPopupOpen: boolean;
  showTogoDeliveryFetchTimesErrorModal: boolean;
  showTogoDeliveryUnavailableErrorModal: boolean;
  setShowTogoDeliveryFetchTimesErrorModal: (isShown: boolean) => void;
  setShowTogoDeliveryUnavailableErrorModal: (isShown: boolean) => void;

  // The brand and the servers' settings
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  readonly brandCodeInfo: { conceptCode: string; conceptCodeDesc: string } | undefined;
  readonly checkoutShippingPriceTooltip: string | undefined;
  readonly showDeliveryTextureBg: boolean | undefined;
}
