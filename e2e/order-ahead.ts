import type { Page } from "playwright-core";
import { createSandbox } from "../sandbox/sandbox";
import type { ConceptCode } from "../sandbox/world/brands";
import { firstFreeSlot } from "../sandbox/world/kitchen";
import { localTime, restaurantsOf } from "../sandbox/world/restaurants";
import { openAsReturningGuest } from "./open-app";

/** Finds a restaurant that has a waitlist, and still takes orders for today. */
function openRestaurant(brand: ConceptCode) {
  const { world } = createSandbox();
  const found = restaurantsOf(brand).find(
    (restaurant) =>
      restaurant.takesToGo &&
      restaurant.hasWaitlist &&
      firstFreeSlot(world, restaurant, localTime(restaurant, Date.now())),
  );
  if (!found) throw new Error("No restaurant takes orders for today");
  return found;
}

/** Opens the menu for a dine-in pre-order. */
export async function orderAhead(brand: ConceptCode = "PQ"): Promise<Page> {
  const { number } = openRestaurant(brand);
  return openAsReturningGuest(brand, `/menu?orderType=dinein&restaurantNum=${number}`);
}
