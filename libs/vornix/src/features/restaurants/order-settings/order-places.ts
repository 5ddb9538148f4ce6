/*
 * Turns the address of a delivery or of a restaurant into text for display and leaves out the
 * parts that are empty.
 */
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { DeliveryGroup } from "vornix/api/types/user-types";

export function deliveryAddress(delivery: DeliveryGroup): string {
  const { address1, address2, city, state, postalCode, country } = delivery;
  // Each part brings its own separator, so a missing one leaves no stray comma or line break.
  return [
    address1 && `${address1}\n`,
    address2 && `${address2}\n`,
    city,
    state && `, ${state}`,
    postalCode && ` ${postalCode}`,
    country && `, ${country}`,
  ]
    .filter(Boolean)
    .join("")
    .trim();
}

export function restaurantAddress({ address }: RestaurantDetails): string {
  const { address1, address2, city, state, zipCode } = address;
  return [address1, address2, city, state, zipCode].filter(Boolean).join(", ");
}
