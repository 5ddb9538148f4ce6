import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { formatPhoneNumber } from "vornix/foundation/phone";
import type { OrderAddress, OrderRestaurant } from "../forms/location-model";

const asText = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

export function orderRestaurant(restaurant: RestaurantDetails): OrderRestaurant {
  const { address } = restaurant.contactDetail ?? {};
  return {
    restaurantName: restaurant.restaurantName,
    address1: address?.street1 ?? "",
    address2: address?.street2 ?? "",
    city: address?.city ?? "",
    state: address?.stateCode ?? "",
    zip: asText(address?.zipCode)?.slice(0, 5) ?? "",
    phoneNumber: formatPhoneNumber(restaurant.phoneNumber) ?? "",
    lat: asText(address?.coordinates?.latitude),
    lng: asText(address?.coordinates?.longitude),
    countryCode: address?.countryCode,
    resturantNumber: asText(restaurant.restaurantNumber),
  };
}

/** Converts a delivery's address. The services expect state and country under two names each. */
export function orderAddress(
  group: NonNullable<CheckoutAttributes["deliveryGroup"]>,
  address2: string | undefined,
): OrderAddress {
  const { address1, city, state, postalCode, country, latitude, longitude } = group;
  return {
    address1,
    address2,
    city,
    state,
    postalCode,
    country,
    latitude,
    longitude,
    stateCode: state,
    countyCode: country,
  };
}
