import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { toFloat } from "vornix/foundation/conversions";

/** Adds the found restaurants that `kept` doesn't contain. */
export function mergeRestaurants(kept: ListedRestaurant[], found: ListedRestaurant[]) {
  if (!kept.length) return found;
  const known = new Set(kept.map(numberOf));
  return [...kept, ...found.filter((restaurant) => !known.has(numberOf(restaurant)))];
}

export const nearestFirst = (restaurants: ListedRestaurant[]) =>
  [...restaurants].sort((a, b) => milesTo(a) - milesTo(b));

const numberOf = ({ restaurantNumber }: ListedRestaurant) => String(restaurantNumber);

/** Returns the distance in miles. `miles` is a number, or a text such as "2.5 mi". */
const milesTo = ({ miles }: ListedRestaurant) => toFloat(String(miles ?? ""), 0) || 0;
