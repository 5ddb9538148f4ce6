import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { byText } from "vornix/foundation/lists";

/** The restaurants of one state, or all those abroad. */
export interface StateGroup {
  state: string;
  restaurants: ListedRestaurant[];
}

const isInUS = ({ contactDetail }: ListedRestaurant) =>
  ["US", "USA"].includes(contactDetail.address.country ?? "");

/**
 * Groups restaurants by US state, sorted by name. Restaurants abroad come last, under
 * `labelAbroad`. Without this label, they are left out.
 */
export function groupByState(
  restaurants: readonly ListedRestaurant[],
  labelAbroad?: string,
): StateGroup[] {
  const groups = new Map<string, ListedRestaurant[]>();
  for (const restaurant of restaurants) {
    const state = isInUS(restaurant) ? restaurant.contactDetail.address.stateName : labelAbroad;
    if (!state) continue;
    const group = groups.get(state);
    if (group) group.push(restaurant);
    else groups.set(state, [restaurant]);
  }
  return [...groups]
    .map(([state, found]) => ({ state, restaurants: [...found].sort(byText(nameOf)) }))
    .sort(byText(({ state }) => state))
    .sort((a, b) => Number(a.state === labelAbroad) - Number(b.state === labelAbroad));
}

const nameOf = ({ restaurantName }: ListedRestaurant) => restaurantName ?? "";

export const groupsOf = (groups: StateGroup[], selected: string) =>
  selected === "all" ? groups : groups.filter(({ state }) => state === selected);

export const namesOf = (groups: StateGroup[]) => groups.map(({ state }) => state);
