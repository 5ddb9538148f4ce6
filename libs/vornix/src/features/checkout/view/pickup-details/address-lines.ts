import type { OrderAddress, OrderRestaurant } from "../../forms/location-model";

type Place = Pick<OrderAddress, "address1" | "address2" | "city" | "state">;

const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(", ");

/** For example "12 Lake Street, Apt 4, Orlando, FL, 32801". */
export const inOneLine = (place: Place, postalCode: string | undefined) =>
  join(place.address1, place.address2, place.city, place.state, postalCode);

/** For example "Apt 4, Orlando, FL 32801". */
const town = (place: Place, postalCode: string | undefined) =>
  join(place.address2, place.city, [place.state, postalCode].filter(Boolean).join(" "));

/** The street on the first line, and the rest on the second. */
export const inTwoLines = (address: OrderAddress) =>
  [address.address1, town(address, address.postalCode)].filter(Boolean).join("\n");

export const inThreeLines = (restaurant: OrderRestaurant) =>
  [restaurant.restaurantName, restaurant.address1, town(restaurant, restaurant.zip)]
    .filter(Boolean)
    .join(",\n");
