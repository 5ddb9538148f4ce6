import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { calculateDistance } from "vornix/foundation/location";
import { restaurantPath } from "../../restaurant-path";
import type { LocationListingItemProps } from "./card-props";

/** Converts a restaurant's record into the props of its card. */
export function describe(restaurant: ListedRestaurant): LocationListingItemProps {
  const { features = {}, actionButtonLinks: links, currentDayWLHours: waitlist } = restaurant;
  const hasWindow = waitlist?.startTime && waitlist.endTime;
  return {
    restaurantId: restaurant.atgRestaurantId,
    restaurantNumber: restaurant.restaurantNumber,
    name: restaurant.restaurantName,
    pagePath: restaurantPath(restaurant),
    distance: calculateDistance(Number(restaurant.mapBoxDistance)),
    isFavourite: restaurant.isFavourite,
    isClosed: restaurant.isClosedToday,
    time: restaurant.currentDayOPHours?.startTime,
    closingTime: restaurant.currentDayOPHours?.endTime,
    waitListStartEndTime: hasWindow ? `${waitlist.startTime} to ${waitlist.endTime}` : undefined,
    restaurantLabel: restaurant.restaurantLabel,
    openDate: restaurant.restaurantOpenDate,
    weeklyHours: restaurant.restaurantHours,
    description: restaurant.restaurantDescription,
    restStaticMenuLink: links?.restStaticMenuLink,
    thirdPartyToGo: Boolean(links?.thirdPartyToGoLink),
    thirdPartyToGoLink: links?.thirdPartyToGoLink,
    allowFavoriteLocation: features.allowFavoriteLocation,
    doesRestaurantSupportsWaitList: features.waitListEnabled,
    enableLocationDetail: features.locationDetailEnabled ?? false,
    enableViewMenu: features.viewMenuEnabled,
    isComingSoon: features.isComingSoon,
    isOnlineTogoSupported: features.onlineTogoEnabled ?? false,
    isReservationEnabled: features.reservationEnabled,
    isWaitListAvailable: features.waitListOn,
    showCallToLocationMsg: features.showCallToLocationMsg,
    showMoreRestInfoInSearch: features.showMoreRestInfoInSearch,
  };
}
