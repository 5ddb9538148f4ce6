import type { SavedRestaurant } from "../../order-settings/saved-restaurants";

/** Returns the address on one line, with the first five digits of the zip code. */
export function savedAddress(restaurant: Partial<SavedRestaurant>): string {
  const { AddressOne, AddressTwo, city, state, zip } = restaurant;
  const place = [AddressOne, AddressTwo, city].filter(Boolean).join(" ");
  const zipCode = String(zip ?? "").slice(0, 5);
  return `${place}${state ? `, ${state}` : ""} ${zipCode}`.trim();
}
