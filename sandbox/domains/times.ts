import moment from "moment-timezone";
import type { PickupTimesRecord } from "vornix/api/types/times-types";
import type { Call } from "../frame/call";
import type { Routes } from "../frame/router";
import { hasRoom, INTERVAL, leadTimeOf, slotsOn } from "../world/kitchen";
import type { Order } from "../world/orders";
import {
  findRestaurant,
  holidays,
  localTime,
  openHours,
  type Restaurant,
} from "../world/restaurants";
import { orderRecord } from "./order-record";
import { cartOf, moveOrder, refusal, restaurantOf } from "./ordering";
import { confirmationOf } from "./session-details";

/** The longest lead time, in minutes, for an order "as soon as possible". */
const ASAP_CUTOFF = 60;

/** Returns the timestamp at which clocks in New York show the restaurant's present local time. */
const asNewYorkTime = (restaurant: Restaurant, now: number) =>
  moment.tz(localTime(restaurant, now).format("YYYY-MM-DDTHH:mm:ss"), "America/New_York").valueOf();

/** Returns the first and the last of the wanted times, or false if there are none. */
function window(times: moment.Moment[], isWanted: (hour: number) => boolean) {
  const found = times.filter((time) => isWanted(time.hour()));
  return found.length
    ? { startTime: found[0].format("HH:mm"), endTime: found[found.length - 1].format("HH:mm") }
    : false;
}

function pickupTimes(call: Call, restaurant: Restaurant): PickupTimesRecord {
  const { world, query } = call;
  const now = world.clock.now();
  const today = localTime(restaurant, now);
  const asked = moment.tz(query.pickupDate ?? "", "MM/DD/YYYY", restaurant.place.timeZone);
  const day = asked.isValid() ? asked : today;
  const slots = slotsOn(world, restaurant, day);
  const free = slots.filter((slot) => hasRoom(world, restaurant, slot));
  const order = cartOf(call);
  const capacity = (isFree: boolean) =>
    slots
      .filter((slot) => free.includes(slot) === isFree)
      .map((slot) => ({
        startTime: slot.format("hh:mm A"),
        endTime: slot.clone().add(INTERVAL, "minutes").format("hh:mm A"),
        lowInventory: false,
      }));
  return {
    currentTime: { time: asNewYorkTime(restaurant, now) },
    interval: INTERVAL,
    times: {
      lunch: window(slots, (hour) => hour < 16),
      dinner: window(slots, (hour) => hour >= 16),
    },
    capacitySlots: {
      capacityDate: day.format("YYYY-MM-DD"),
      interval: INTERVAL,
      availableSlots: capacity(true),
      unavailableSlots: capacity(false),
    },
    restaurantClosed: !openHours(restaurant, day, now),
    restaurantHolidays: holidays(today.year())
      .map((date) => moment(date, "MM/DD/YYYY").format("DD/MM/YYYY"))
      .join("@"),
    leadTime: leadTimeOf(restaurant),
    asapCutoffTime: ASAP_CUTOFF,
    asapEnabled: day.isSame(today, "day"),
    asapSelected: order.asap,
    orderType: Number(query.orderType ?? 0),
    ...(query.orderType === "2" ? cateringWindows(restaurant, day, now) : {}),
  };
}

/**
 * Catering that is ordered before 5 PM can be delivered from the next day on, and otherwise a day
 * later.
 */
function cateringWindows(restaurant: Restaurant, day: moment.Moment, now: number) {
  const today = localTime(restaurant, now);
  const first = today.clone().add(today.hour() < 17 ? 1 : 2, "days");
  return {
    donotDeliver: !restaurant.delivers,
    requestedDate: day.format("MM-DD-YYYY"),
    restaurantAvailableDate: first.format("MM-DD-YYYY"),
    firstTimeSlot: "11:00#12:00#19:00",
    safeTimeSlot: "10:00#11:45,13:30#17:00",
    restCurrenthoursForDeliveryDate: "11",
  };
}

/** Moves an order to a later free time if its dishes take longer. Returns whether it has moved. */
function cookLonger({ world }: Call, order: Order, restaurant: Restaurant) {
  const { due = 0, asap } = order;
  if (!world.extraCookTime || asap) return false;
  const ready = due + world.extraCookTime * 60_000;
  const slots = slotsOn(world, restaurant, localTime(restaurant, due));
  const next = slots.find((slot) => slot.valueOf() >= ready && hasRoom(world, restaurant, slot));
  order.due = next?.valueOf() ?? due;
  return Boolean(next);
}

const timeResponse = (call: Call, order: Order, restaurant: Restaurant, isLater: boolean) => ({
  response: {
    actualPickupTime: {
      time: localTime(restaurant, order.due ?? call.world.clock.now()).format(
        "YYYY-MM-DD HH:mm:ss",
      ),
    },
    asapSelected: order.asap,
    asapEnabled: true,
    moreCookTimeFlag: isLater,
  },
});

const noRestaurant = () => refusal("CRT402", "Please choose a restaurant first.");

export const timeRoutes: Routes = {
  "GET PICKUP_TIMES": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restaurantNum);
    return restaurant ? { response: pickupTimes(call, restaurant) } : noRestaurant();
  },
  "GET CAPACITY_TIMES_SLOTS": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restaurantId);
    return restaurant
      ? { successResponse: pickupTimes(call, restaurant).capacitySlots }
      : noRestaurant();
  },

  "PUT SETPICKUP_TIME": (call) => {
    const order = cartOf(call);
    const restaurant = restaurantOf(call, order);
    if (!restaurant) return noRestaurant();
    const refused = moveOrder(call, order, restaurant);
    if (refused) return refused;
    return timeResponse(call, order, restaurant, cookLonger(call, order, restaurant));
  },

  "PUT LOCATION_TIME": (call) => {
    const order = cartOf(call);
    const restaurant = restaurantOf(call, order);
    if (!restaurant) return noRestaurant();
    const refused = moveOrder(call, order, restaurant);
    if (refused) return refused;
    order.confirmedAt = call.world.clock.now();
    return {
      response: {
        order: orderRecord(call, order),
        pickupLocationTimeConfirmation: confirmationOf(order),
        isAsapSelected: order.asap,
      },
    };
  },

  "PUT UPDATE_LOCATION": (call) => {
    const order = cartOf(call);
    const restaurant = restaurantOf(call, order);
    if (!restaurant) return noRestaurant();
    const refused = moveOrder(call, order, restaurant);
    return refused ?? { response: { order: orderRecord(call, order) } };
  },
};
