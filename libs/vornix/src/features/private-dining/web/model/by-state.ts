/*
 * Groups restaurants by the state in their address. States are matched without regard to case, and
 * a named state yields one section even if no restaurant matches.
 */
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { byText } from "vornix/foundation/lists";

export const stateOf = ({ contactDetail }: RestaurantRecord) =>
  contactDetail?.address?.stateName ?? "";

/**
 * Restaurants without a state drop out here, so "all" gives them no section.
 */
export const statesOf = (restaurants: readonly RestaurantRecord[]): string[] =>
  [...new Set(restaurants.map(stateOf).filter(Boolean))].sort(byText((state) => state));

/** Returns the restaurants of each state, sorted by name. "all" selects every state. */
export const listByState = (restaurants: readonly RestaurantRecord[], selected = "all") =>
  (selected === "all" ? statesOf(restaurants) : [selected]).map((stateName) => ({
    stateName,
    locations: restaurants
      .filter((restaurant) => stateOf(restaurant).toLowerCase() === stateName.toLowerCase())
      .sort(byText(({ restaurantName }) => restaurantName)),
  }));
