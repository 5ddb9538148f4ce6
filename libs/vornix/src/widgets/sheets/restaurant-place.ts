import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { zipDeterminer } from "vornix/foundation/location";
import { numberToCall } from "vornix/foundation/phone";

/** Replaces details of the restaurant's record. */
export interface RestaurantOverrides {
  restaurantName?: string | null;
  address1?: string | null;
  address2?: string | null;
  city?: string | null;
  state?: string | null;
  zipCode?: number | string | null;
  country?: string | null;
  hours?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

/** A restaurant's details for display. */
interface RestaurantPlace {
  name: string;
  address: string;
  phone: string;
  hours: string;
  latitude?: number;
  longitude?: number;
}

function openingHours(restaurant: RestaurantDetails | null | undefined): string {
  const { startTime, endTime } = restaurant?.operationalHours ?? {};
  return startTime && endTime ? `${startTime} - ${endTime}` : "";
}

const join = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** Overrides that are empty or 0 are ignored. */
export function restaurantPlace(
  restaurant: RestaurantDetails | null | undefined,
  locationName: string | undefined,
  overrides: RestaurantOverrides,
): RestaurantPlace {
  const { address, contactDetail } = restaurant ?? {};
  const position = contactDetail?.address.coordinates;
  const zipCode = overrides.zipCode
    ? zipDeterminer({ zipCode: overrides.zipCode, country: overrides.country })
    : zipDeterminer(contactDetail?.address ?? {});
  const street = join(
    [overrides.address1 || address?.address1, overrides.address2 || address?.address2],
    " ",
  );
  const region = join([overrides.state || address?.state, zipCode], " ");
  const town = join([overrides.city || address?.city, region], ", ");
  return {
    name: overrides.restaurantName || locationName || "",
    address: join([street, town], ",\n"),
    phone: numberToCall(contactDetail?.phoneDetail),
    hours: overrides.hours || openingHours(restaurant),
    latitude: overrides.latitude || position?.latitude,
    longitude: overrides.longitude || position?.longitude,
  };
}
