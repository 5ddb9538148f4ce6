import type { RestaurantDay } from "vornix/api/types/restaurant-types";

type RestaurantNumber = number | string;

/** The data and the press handlers of the buttons on a restaurant's card. */
export interface ActionButtonsProps {
  restaurantId?: string;
  restaurantNumber?: RestaurantNumber;
  /** Whether the restaurant takes online orders. */
  isOnlineTogoSupported?: boolean;
  /** Whether the restaurant takes orders on a partner's site. */
  thirdPartyToGo?: boolean;
  thirdPartyToGoLink?: string;
  restStaticMenuLink?: string;
  enableViewMenu?: boolean;
  isInternational?: boolean;
  doesSiteSupportsWaitlist?: boolean;
  doesRestaurantSupportsWaitList?: boolean;
  /** Whether guests can join the waitlist now. */
  isWaitListAvailable?: boolean;
  isComingSoon?: boolean;
  isEditingLocation?: boolean;
  /** The id of the restaurant whose waitlist the guest has joined. */
  waitlistJoinedRestaurantId?: string;
  /** True if the guest chooses a restaurant for its waitlist. */
  statusFlagsShown?: boolean;
  isReservationEnabled?: boolean;
  /** "WINELIST" if the card opens its restaurant's wine list. */
  fromWine?: string;
  onRestaurantSelect?: (restaurant?: RestaurantNumber) => void;
  joinWaitlist?: () => void;
  isExternalDeliveryEnabled?: boolean;
  onExternalDeliveryCTA?: () => void;
}

export interface LocationListingItemProps extends ActionButtonsProps {
  name?: string;
  /** The path of the restaurant's page on the site. */
  pagePath?: string;
  address?: string;
  addressTwo?: string;
  distance?: string;
  /** The number in the restaurant's pin. 0 hides the pin. */
  count?: number;
  /** Whether the restaurant is highlighted. */
  active?: boolean;
  /** True if a box surrounds the card. */
  isBoxed?: boolean;
  isFavourite?: boolean;
  allowFavoriteLocation?: boolean;
  isClosed?: boolean;
  /** The opening time, such as "11:00 AM". */
  time?: string;
  closingTime?: string;
  /** HTML that replaces the opening status. */
  restaurantLabel?: string;
  openDate?: string | null;
  /** Hours such as "04:00 PM to 10:00 PM". */
  waitListStartEndTime?: string;
  showCallToLocationMsg?: boolean;
  enableLocationDetail?: boolean;
  showMoreRestInfoInSearch?: boolean;
  weeklyHours?: readonly RestaurantDay[];
  description?: string;
  onTap?: () => void;
  /** Called when the guest opens the hours, with their distance from the card's top. */
  onHoursOpen?: (top: number) => void;
  goToRestaurant?: () => void;
  onPhoneIconPress?: () => void;
  /** Selects the restaurant. With this callback, a "SELECT" button replaces the others. */
  onSelect?: () => void;

  // The group's own pages pass these. They have no effect.
  addToFavorites?: unknown;
  removeFromFavorites?: unknown;
  isWaitlistJoined?: boolean;
  hasSpecialHours?: boolean;
  isRestaurantHoliday?: boolean;
  fromAllLocations?: boolean;
  detailsUrl?: string;
}
