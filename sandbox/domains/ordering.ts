import moment, { type Moment } from "moment-timezone";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure, Reply } from "../frame/http";
import { firstFreeSlot, hasRoom, leadTimeOf, slotOf, slotsOn } from "../world/kitchen";
import type { Order } from "../world/orders";
import { dishOf } from "../world/pricing";
import { findRestaurant, localTime, openHours, type Restaurant } from "../world/restaurants";
import { openOrder, startOrder } from "../world/session";
import type { World } from "../world/world";
import { type Obstacle, obstacleOf } from "./dish-availability";
import { guestOf } from "./signed-in-guest";

/** Returns the session's order, or starts one. */
export function cartOf(call: Call): Order {
  const guestId = guestOf(call)?.id;
  return (
    openOrder(call.world, call.session, guestId) ??
    startOrder(call.world, call.session, { guestId })
  );
}

/**
 * Finds an order by id. A signed-in guest's order is returned only to that guest, or to its own
 * session.
 */
export function orderOf(call: Call, orderId: string | undefined): Order | undefined {
  const order = call.world.orders.get(orderId ?? "");
  const isOwn = order?.id === call.session.orderId || order?.guestId === guestOf(call)?.id;
  return isOwn || !order?.guestId ? order : undefined;
}

export const refusal = (code: string, message: string, status = 400) =>
  apiFailure(status, code, message);

/** Returns the requested pickup time, which is in the restaurant's local time. */
function wishedTime(call: Call, restaurant: Restaurant): Moment | undefined {
  const body = bodyOf<Record<"requestedPickupDate" | "requestedPickupTime", string>>(call);
  if (!body.requestedPickupDate || !body.requestedPickupTime) return;
  return readTime(restaurant, body.requestedPickupDate, body.requestedPickupTime);
}

export function readTime(restaurant: Restaurant, date: string, time: string) {
  const read = moment.tz(`${date} ${time}`, "MM/DD/YYYY hh:mm A", restaurant.place.timeZone);
  return read.isValid() ? read : undefined;
}

/**
 * Returns the order's clock time at a new restaurant (6 PM stays 6 PM), or undefined if the order
 * can't keep its time.
 */
function ownTime(world: World, order: Order, restaurant: Restaurant): Moment | undefined {
  const before = findRestaurant(order.brand, order.restaurant);
  if (!before || order.due === undefined || order.asap) return;
  const due = localTime(before, order.due).tz(restaurant.place.timeZone, true);
  const isOffered = slotsOn(world, restaurant, due).some((slot) => slot.isSame(due));
  return isOffered && hasRoom(world, restaurant, due) ? due : undefined;
}

/** Returns the first free pickup time of today, if there is one. */
export const soonest = (world: World, restaurant: Restaurant) =>
  firstFreeSlot(world, restaurant, localTime(restaurant, world.clock.now()));

/** Returns why a time can't be chosen, or undefined if it can. */
export function timeObstacle(
  world: World,
  restaurant: Restaurant,
  due: Moment,
): Obstacle | undefined {
  const now = world.clock.now();
  if (due.valueOf() + leadTimeOf(restaurant) * 60_000 < now) {
    return { code: "CRT471", message: "This time has passed. Please choose a later one." };
  }
  const hours = openHours(restaurant, due, now);
  const clock = due.format("HH:mm");
  if (!hours || clock < hours.opens || clock > hours.closes) {
    return { code: "CRT476", message: "The restaurant is closed at this time." };
  }
  if (!hasRoom(world, restaurant, slotOf(due))) {
    return { code: "CRT473", message: "This time is no longer available." };
  }
}

/** Returns the order lines that aren't available at a restaurant and time. */
export function unavailableLines(world: World, order: Order, restaurant: Restaurant, due: Moment) {
  return order.lines.flatMap((line) => {
    const dish = dishOf(order, line.productId);
    const occasion = { world, restaurant, due, orderType: order.type };
    const obstacle = dish && obstacleOf(dish, line.selectedIds, occasion);
    return obstacle ? [{ id: line.id, productId: line.productId, displayName: dish.name }] : [];
  });
}

export const unavailableItemsError = (unavailableItems: { displayName: string }[]) =>
  new Reply(400, {
    statusCode: 400,
    statusMessage:
      "Some items aren't available for this restaurant and time. If you continue, they will be removed from your cart.",
    unavailableItems,
  });

interface TimeRequest {
  asapSelected: boolean;
  validateCartItems: boolean;
  restaurantNum: string;
  orderType: number;
}

/**
 * Returns an error if the restaurant takes no to-go orders, unless the order is for dine-in (type
 * 5).
 */
export const refusalOfOrders = ({ takesToGo }: Restaurant, orderType?: number) =>
  takesToGo || orderType === 5
    ? undefined
    : refusal("CRT477", "This restaurant doesn't take online orders.");

/**
 * Sets an order's restaurant, time and type. Returns an error and changes nothing if that isn't
 * possible.
 */
export function moveOrder(call: Call, order: Order, restaurant: Restaurant): Reply | undefined {
  const { world } = call;
  const { asapSelected = false, validateCartItems, orderType } = bodyOf<TimeRequest>(call);
  // An empty cart can move to a restaurant that takes no online orders.
  const refused = order.lines.length ? refusalOfOrders(restaurant, orderType) : undefined;
  if (refused) return refused;
  const wished = wishedTime(call, restaurant);
  const next = soonest(world, restaurant);
  if (asapSelected && !next) {
    return refusal("CRT499", "We can't prepare your order today. Please choose another day.");
  }
  const due = asapSelected ? next : (wished ?? ownTime(world, order, restaurant) ?? next);
  const obstacle = due && !asapSelected ? timeObstacle(world, restaurant, due) : undefined;
  if (obstacle) return refusal(obstacle.code, obstacle.message);
  const type = orderType === undefined ? order.type : Number(orderType);
  if (due && validateCartItems) {
    const refused = unavailableLines(world, { ...order, type }, restaurant, due);
    if (refused.length) return unavailableItemsError(refused);
  }
  order.restaurant = restaurant.number;
  order.type = type;
  order.due = due?.valueOf();
  order.asap = asapSelected;
}

export const unknownOrder = () => refusal("CRT401", "We can't find your order.", 404);

/** Returns the restaurant in the request, or else the order's. */
export const restaurantOf = (call: Call, order: Order) =>
  findRestaurant(call.session.brand, bodyOf<TimeRequest>(call).restaurantNum ?? order.restaurant);
