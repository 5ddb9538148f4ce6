import type { RestaurantDay } from "vornix/api/types/restaurant-types";

type RestaurantNumber = number | string;

/** What the buttons of a restaurant's card depend on, and what they do. */
export interface ActionButtonsProps {
  restaurantId?: string;
  restaurantNumber?: RestaurantNumber;
  /** The restaurant takes orders through the app. */
  isOnlineTogoSupported?: boolean;
  /** It takes them on another site. */
  thirdPartyToGo?: boolean;
  thirdPartyToGoLink?: string;
  restStaticMenuLink?: string;
  enableViewMenu?: boolean;
  isInternational?: boolean;
  doesSiteSupportsWaitlist?: boolean;
  doesRestaurantSupportsWaitList?: boolean;
  /** The waitlist is open now. */
  isWaitListAvailable?: boolean;
  isComingSoon?: boolean;
  /** The guest moves their place in a waitlist to another restaurant. */
  isEditingLocation?: boolean;
  /** The id of the restaurant in whose waitlist the guest is. */
  waitlistJoinedRestaurantId?: string;
  /** The list was opened to choose a restaurant for its waitlist. */
  statusFlagsShown?: boolean;
  isReservationEnabled?: boolean;
  /** "WINELIST" or "WINELOCKER": the list was opened for its wines. */
  fromWine?: string;
  onRestaurantSelect?: (restaurant?: RestaurantNumber) => void;
  joinWaitlist?: () => void;
  /** Where a site only lets guests choose a restaurant, a second button has the order brought. */
  isExternalDeliveryEnabled?: boolean;
  onExternalDeliveryCTA?: () => void;
}

export interface LocationListingItemProps extends ActionButtonsProps {
  name?: string;
  /** The path of its page on the site. */
  pagePath?: string;
  address?: string;
  addressTwo?: string;
  distance?: string;
  /** The number in its pin; 0 draws none. */
  count?: number;
  /** The one that stands out in its list and on the map. */
  active?: boolean;
  /** A box around it takes the place of the line below it. */
  isBoxed?: boolean;
  isFavourite?: boolean;
  allowFavoriteLocation?: boolean;
  isClosed?: boolean;
  /** "11:00 AM" */
  time?: string;
  closingTime?: string;
  /** HTML; it takes the place of the opening hours. */
  restaurantLabel?: string;
  openDate?: string | null;
  /** "04:00 PM to 10:00 PM" */
  waitListStartEndTime?: string;
  showCallToLocationMsg?: boolean;
  enableLocationDetail?: boolean;
  showMoreRestInfoInSearch?: boolean;
  weeklyHours?: readonly RestaurantDay[];
  description?: string;
  onTap?: () => void;
  /** The guest has unfolded the hours, which begin so far below the card's top. */
  onHoursOpen?: (top: number) => void;
  goToRestaurant?: () => void;
  onPhoneIconPress?: () => void;
  /** For a form that asks for a restaurant: "SELECT" takes the place of all other buttons. */
  onSelect?: () => void;

  // The group's pages give these as well, without effect.
  addToFavorites?: unknown;
  removeFromFavorites?: unknown;
  isWaitlistJoined?: boolean;
  hasSpecialHours?: boolean;
  isRestaurantHoliday?: boolean;
  fromAllLocations?: boolean;
  detailsUrl?: string;
}
