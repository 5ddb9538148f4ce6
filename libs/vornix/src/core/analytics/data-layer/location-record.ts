/*
 * Reduces a restaurant to the few fields that analytics needs, and later turns that summary into
 * the location record with the brand's name.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

/** What analytics needs of a restaurant. */
export type LocationSummary = ReturnType<typeof locationSummary>;

export function locationSummary(restaurant: RestaurantRecord) {
  const address = restaurant.contactDetail?.address;
  return {
    locationId: restaurant.atgRestaurantId,
    restaurantNum: String(restaurant.restaurantNumber),
    locationName: restaurant.restaurantName,
    locationState: address?.stateCode,
    locationZip: address?.zipCode == null ? undefined : String(address.zipCode),
  };
}

/**
 * The shortened ZIP code must follow the spread to replace the full one: "32801-1234" becomes
 * "32801".
 */
export const locationRecord = (summary: LocationSummary, attributes?: AppAttributes) => ({
  locationInfo: {
    ...summary,
    locationZip: summary.locationZip?.slice(0, 5),
    brandName: attributes?.concept?.conceptCodeDesc?.toLowerCase(),
  },
});
