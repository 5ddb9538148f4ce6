/*
 * Sets out what pages may read and call on the order settings: the location search and its
 * results, the order's restaurant, type, place and time, and the flags of dialogs and loaders.
 * `OrderSettingsModel` implements it, partly through its base class `RestaurantSearch`, so a
 * member added here must also be added to one of the two. Pages can't assign the readonly members.
 * Many of these are derived, and change once a setter has replaced the session, the restaurant or
 * the order's type behind them.
 */
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type {
  ListedRestaurant,
  RestaurantDetails,
  RestaurantRecord,
} from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { OrderTypeNumber } from "vornix/foundation/order-types";
import type { HeaderNavigation } from "./header-navigation";
import type { LocationSearchEntry } from "./place-search";
import type { SavedRestaurant } from "./saved-restaurants";
import type { StateGroup } from "./state-groups";

/** The group's own pages use these members. */
export interface OrderSettingsModelInterface {
  // Search text and suggestions
  locationSearchMode: "RESTAURANT" | "ADDRESS_SUGGESTION";
  locationSearchLabel: string;
  /**
   * May be an empty array or undefined as well as real suggestions, so readers have to allow for
   * all three.
   */
  addressSuggestions: PlaceSuggestions | never[] | undefined;
  isSearchResultsLoading: boolean;
  locationSearchedTerm: LocationSearchEntry | null;
  savedLocationSearchEntries: LocationSearchEntry[];
  /**
   * Writing this text also switches `locationSearchMode` to "ADDRESS_SUGGESTION", even if the text
   * is empty.
   */
  locationSearchString: string;
  /**
   * Writing this one leaves `locationSearchMode` as it is.
   */
  locationSearchStringWithoutSearchMode: string;
  closeSearchMode: () => void;
  setAddressSuggestionsData: (suggestions: PlaceSuggestions | never[]) => void;
  clearAddressSuggestionsData: () => void;
  setIsSearchResultLoading: (isLoading: boolean) => void;
  searchedLocationDetail: LocationSearchEntry | null;
  setSavedLocationSearchEntries: (entries: LocationSearchEntry[] | null) => void;

  // Tabs, panels and the map
  locationSearchTab: number;
  /**
   * Goes back to 0 when `setLocationSearchTab` is called, even with the tab that is already open.
   */
  activeLocationListIndex: number;
  nearbyRestaurantRefs: unknown[];
  isMapVisibleOnMobileSearch: boolean;
  initialDimensionOfWebMap: { height: number; width: number } | undefined;
  isScrollEnableOnLocationPinClick: boolean;
  showYouAreHere: boolean;
  showUserCurrentLocation: boolean;
  openHoursDisplayOrder: unknown;
  showLocationSettings: boolean;
  isLocationSettingsVisible: boolean;
  setLocationSearchTab: (tab: number) => void;
  setNearbyRestaurantRefs: (row: unknown) => void;
  setNearbyRestaurantRefsToEmpty: () => void;
  setIsMapVisibleOnMobileSearch: (isVisible: boolean) => void;
  setInitialDimensionOfWebMap: (size: { height: number; width: number }) => void;
  setIsScrollEnableOnLocationPinClick: (isEnabled: boolean) => void;
  setShowLocationSettings: (show: boolean) => void;
  setLocationSettingVisibility: () => void;

  // Settings from the services
  setAppAttributes: (attributes: AppAttributes | null) => void;

  // Search results
  isLocationsListLoading: boolean;
  filterTogo: boolean;
  isFromLocationSearchPage: boolean;
  isFromContactUsPage: boolean;
  /**
   * If true, restaurants abroad form a last group, "International Locations". Otherwise
   * `restaurantsByState` leaves them out.
   */
  appShouldShowInternationalLocations: boolean;
  /**
   * Can be shorter than the list that was set: on the web, restaurants without
   * `locationDetailEnabled` are dropped unless `isFromLocationSearchPage` is true.
   */
  readonly restaurantSearchResults: ListedRestaurant[] | undefined;
  filterRestaurants: (record: RestaurantRecord, isFromLocationSearchPage: boolean) => boolean;
  setRestaurantSearchResultsData: (restaurants: ListedRestaurant[] | undefined) => void;
  setIsLocationsListLoading: (isLoading: boolean) => void;
  setFilterTogo: (isFiltered: boolean) => void;

  // Results by state ("all" selects every state)
  selectedLocationState: string;
  selectedLocationStateForPreferredFlow: string;
  readonly allRests: StateGroup[];
  readonly allSortedLocations: string[];
  /**
   * Narrowed to `selectedLocationState`, which must match exactly: "Alabama" finds its group,
   * "alabama" finds nothing.
   */
  readonly restaurantsByState: StateGroup[];
  readonly allSortedLocationsAllowedForPreferredLocation: string[];
  /**
   * Follows its own selection, `selectedLocationStateForPreferredFlow`, not the one of
   * `restaurantsByState`.
   */
  readonly restaurantsByStateForPreferredLocationFlow: StateGroup[];
  readonly escapeBelliskLocationsFilterForLocationDropdown: boolean;
  readonly allSortedLocationWithoutBellisklocations: string[];
  readonly shouldShowLocationSearchByState: boolean;
  setSelectedLocationState: (state: string) => void;
  setSelectedLocationStateForPreferredFlow: (state: string) => void;

  // Restaurants that the guest chose before
  mylocationLoading: boolean;
  showMyLocations: boolean;
  readonly savedResturants: SavedRestaurant[];
  decodeSavedResturant: (restaurants?: readonly RestaurantRecord[] | null) => SavedRestaurant[];
  setSavedRestaurants: (restaurants: RestaurantRecord[]) => void;
  toggleMyLocationLoading: (isLoading: boolean) => void;
  setShowMyLocations: (show: boolean) => void;

  // The order's restaurant and session
  currentRestaurant: RestaurantDetails | null;
  setSessionDetails: (details: SessionDetails | null) => void;
  setRestaurantDetailData: (restaurant: RestaurantDetails | null) => void;

  // The type of the order
  setOrderTypeValue: (type?: number | null) => void;
  /**
   * Undefined as long as neither the session nor `setOrderTypeValue` has supplied a type.
   */
  readonly orderType: number | undefined;
  /**
   * Pages can assign this one, and doing so leaves `orderType` and all that derives from it
   * unchanged.
   */
  currentOrderType: number;
  readonly isTogoDeliveryOrder: boolean;
  readonly isCateringDeliveryOrder: boolean;
  readonly isDineInEnabled: boolean;
  readonly isOrderSettingsReadOnly: boolean;
  /**
   * May be undefined, in which case `isPickupOrderAvailable` is false.
   */
  readonly supportedOrderTypes: readonly OrderTypeNumber[] | undefined;
  readonly alwaysShowOrderType: boolean;
  readonly isPickupOrderAvailable: boolean;
  readonly isTogoDeliveryAvailable: boolean;
  readonly isCateringDeliveryAvailable: boolean;

  // The restaurant
  restPhoneNumber: string | undefined;
  resturantSelectedForChangeNumber: string | number | null | undefined;
  readonly currentRestaurantId: string | undefined;
  readonly isPermanentlyClosed: boolean;
  /**
   * Not formatted for display. `formatPhoneNumber` turns it into a text such as "(407) 555-0100".
   */
  readonly resturantPhoneNumberWithCountryCode: string;
  formatPhoneNumber: (value: unknown) => string;
  /**
   * Empty until a restaurant is set, so a page has to check it before it shows a link.
   */
  readonly resturantDestUrl: string;
  /**
   * Never empty, because it falls back to the general happy hour page.
   */
  readonly happyHourLink: string;
  isRestaurantClosed: (
    timeZone: string | null | undefined,
    holidays: readonly string[] | null | undefined,
    daysFromToday?: number,
  ) => boolean;
  getrestaurantCurrentWeekClosedStatus: (
    timeZone: string | null | undefined,
    holidays: readonly string[] | null | undefined,
  ) => boolean[];
  setRestPhoneNumber: (phone: string) => void;
  setResturantSelectedForChangeNumber: (number?: string | number | null) => void;

  // Place and time of the pickup or delivery
  pickupDateTimeSelected: boolean;
  readonly deliveryOrPickupLocationName: string;
  readonly deliveryOrPickupLocationAddress: string;
  readonly deliveryRestaurantAddress: string;
  /**
   * Filled only for the two delivery types, and empty for a pickup.
   */
  readonly deliveryOrPickupTime: string;
  /**
   * The number is 0 if neither the guest nor the session has given a party size.
   */
  readonly deliverynumberofGuest: number;
  readonly locationTimeConfirmed: boolean;
  setDeliveryOrderPartySize: (count?: number) => void;
  setLocationTimeConfirmData: (isConfirmed: boolean) => void;
  setPickupDatetimeselected: (isSelected: boolean) => void;

  // Amounts, messages and links
  readonly togoThresholdAmount: number | undefined;
  readonly cateringDeliveryMinOrderAmount: number | undefined;
  readonly showCartMessage: boolean;
  readonly checkoutShippingPriceTooltip: string | undefined;
  readonly headerNavigation: HeaderNavigation;

  // Open dialogs and loading flags
  showRestaurantSearchModal: boolean;
  showOrderSettingsConfirmationModal: boolean;
  showTimeSidebar: boolean;
  showPickupConfirmModal: boolean;
  isDeliveryMessageVisible: boolean;
  confirmTimeLocationLoader: boolean;
  deliveryToPickupConfirmationLoader: boolean;
  setPickupConfirmModalToggle: (show: boolean) => void;
  /**
   * Flips the flag, so a second call undoes the first. The setters around it take the new value
   * instead.
   */
  setDeliveryMessageVisibility: () => void;
  /**
   * Sets the flag to `isBusy`. Calling it twice with the same value changes nothing more.
   */
  toggleConfirmTimeLocationLoader: (isBusy: boolean) => void;
  toggleDeliveryToPickupConfirmationLoader: (isBusy: boolean) => void;
}
