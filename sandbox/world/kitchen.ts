import type { Moment } from "moment-timezone";
import type { Order } from "./orders";
import { localTime, openHours, type Restaurant } from "./restaurants";
import type { World } from "./world";

/** Minutes between two pickup times. */
export const INTERVAL = 15;

/** The number of orders that a kitchen accepts for one pickup time. */
const CAPACITY = 6;

/** Returns the lead time of orders, in minutes. */
export const leadTimeOf = (restaurant: Restaurant) => (restaurant.is("busy") ? 35 : 20);

const slotKey = (restaurant: Restaurant, slot: Moment) =>
  `${restaurant.number} ${slot.format("YYYY-MM-DD HH:mm")}`;

/** Returns a number from 0 up to 1 that depends only on the text. */
function chanceOf(text: string) {
  let hash = 2166136261;
  for (const sign of text) hash = Math.imul(hash ^ sign.charCodeAt(0), 16777619) >>> 0;
  return (Math.imul(hash ^ (hash >>> 15), 2246822519) >>> 0) / 2 ** 32;
}

/**
 * Returns how many orders other guests have placed for a time. Most of them come in during the last
 * four hours before it.
 */
function ordersOfOthers(restaurant: Restaurant, slot: Moment, now: number) {
  if (restaurant.is("quiet")) return 0;
  const hoursAhead = Math.max(0, slot.valueOf() - now) / 3_600_000;
  const comeIn = Math.max(0, 1 - hoursAhead / 4);
  const wanted = chanceOf(slotKey(restaurant, slot)) * (restaurant.is("busy") ? 11 : 7);
  return Math.floor(wanted * (0.4 + 0.6 * comeIn));
}

export function hasRoom(world: World, restaurant: Restaurant, slot: Moment) {
  if (world.fullSlots.has(slotKey(restaurant, slot))) return false;
  const isHere = ({ placed, restaurant: number, due = 0 }: Order) =>
    placed &&
    !placed.cancelled &&
    number === restaurant.number &&
    due >= slot.valueOf() &&
    due < slot.valueOf() + INTERVAL * 60_000;
  const own = [...world.orders.values()].filter(isHere).length;
  return own + ordersOfOthers(restaurant, slot, world.clock.now()) < CAPACITY;
}

/** Returns the start of the pickup slot that contains the moment. */
export const slotOf = (moment: Moment) =>
  moment
    .clone()
    .startOf("minute")
    .subtract(moment.minute() % INTERVAL, "minutes");

/** Returns the present time plus the lead time, in the restaurant's time zone. */
export const earliestPickup = (world: World, restaurant: Restaurant) =>
  localTime(restaurant, world.clock.now()).add(leadTimeOf(restaurant), "minutes");

/** Returns a day's pickup times that the kitchen can still meet, including full ones. */
export function slotsOn(world: World, restaurant: Restaurant, day: Moment): Moment[] {
  const now = world.clock.now();
  const hours = openHours(restaurant, day, now);
  if (!hours) return [];
  const at = (time: string) => {
    const [hour, minute] = time.split(":").map(Number);
    return day.clone().startOf("day").set({ hour, minute });
  };
  const earliest = earliestPickup(world, restaurant);
  const slots: Moment[] = [];
  const end = at(hours.closes);
  for (
    const slot = at(hours.opens).add(INTERVAL, "minutes");
    slot < end;
    slot.add(INTERVAL, "minutes")
  ) {
    if (slot >= earliest) slots.push(slot.clone());
  }
  return slots;
}

export const firstFreeSlot = (world: World, restaurant: Restaurant, day: Moment) =>
  slotsOn(world, restaurant, day).find((slot) => hasRoom(world, restaurant, slot));
