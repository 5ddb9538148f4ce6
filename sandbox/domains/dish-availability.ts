import type { Moment } from "moment-timezone";
import type { Dish } from "../world/menu/catalogue";
import { localTime, type Restaurant } from "../world/restaurants";
import type { World } from "../world/world";
import { soldOutAt } from "./menu";

interface Occasion {
  world: World;
  restaurant: Restaurant;
  /** In the restaurant's time zone. */
  due: Moment;
  orderType: number;
}

export interface Obstacle {
  code: string;
  message: string;
}

/** Returns why a dish can't be ordered, with the error code for the app, or undefined if it can. */
export function obstacleOf(
  dish: Dish,
  selectedIds: readonly string[],
  { world, restaurant, due, orderType }: Occasion,
): Obstacle | undefined {
  const soldOut = soldOutAt(world, restaurant);
  if (soldOut.has(dish.code) || selectedIds.some((id) => soldOut.has(id))) {
    return { code: "CRT403", message: `${dish.name} is sold out for today.` };
  }
  const isDineIn = orderType === 5;
  if (!isDineIn && (dish.marks.includes("dine-in") || dish.marks.includes("bar only"))) {
    return { code: "CRT404", message: `${dish.name} is served in the restaurant only.` };
  }
  const isWeekend = due.day() === 0 || due.day() === 6;
  if (dish.marks.includes("lunch") && (isWeekend || due.hour() >= 15)) {
    return { code: "CRT482", message: `${dish.name} is served for lunch only.` };
  }
  if (dish.marks.includes("breakfast") && due.hour() >= 14) {
    return { code: "CRT459", message: `${dish.name} is served until 2 PM.` };
  }
  const tomorrow = localTime(restaurant, world.clock.now()).add(1, "day").startOf("day");
  if (dish.marks.includes("ahead") && due < tomorrow) {
    return { code: "CRT408", message: `${dish.name} has to be ordered a day ahead.` };
  }
}

/**
 * Returns the extra hours that the kitchen needs for a dish. Dishes that must be ordered a day
 * ahead count as 0.
 */
export const preparationHours = ({ kind, marks }: Dish) =>
  kind === "tray" && !marks.includes("ahead") ? 3 : 0;
