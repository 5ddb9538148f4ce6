import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

/**
 * The path segments of a restaurant's happy hour page, such as "fl", "lake-mary-restaurant" and
 * "815". Null if the state, the city or the number is missing.
 */
export function happyHourPath(restaurant: RestaurantRecord | null | undefined) {
  const { stateCode, city } = restaurant?.contactDetail.address ?? {};
  const number = restaurant?.restaurantNumber;
  if (!stateCode || !city || !number) return null;
  const steps = [stateCode.toLowerCase(), `${city.toLowerCase().replaceAll(" ", "-")}-restaurant`];
  return [...steps, String(number)].map(encodeURIComponent);
}
