import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import { bodyOf, type Call } from "../frame/call";
import type { Routes } from "../frame/router";
import { givesBreadsticks } from "../world/brands";
import { hasRoom, slotOf } from "../world/kitchen";
import { isDelivery, type Order } from "../world/orders";
import { dishOf, totalsOf } from "../world/pricing";
import { findRestaurant, localTime, type Restaurant } from "../world/restaurants";
import { startOrder } from "../world/session";
import { charge, type PaymentEntry } from "./charge";
import { orderRecord } from "./order-record";
import { cartOf, orderOf, readTime, refusal, unavailableLines, unknownOrder } from "./ordering";
import { sessionDetails } from "./session-details";
import { guestOf } from "./signed-in-guest";
import { saveCard } from "./wallet";

function checkoutAttributes(call: Call) {
  const order = cartOf(call);
  const restaurant = findRestaurant(order.brand, order.restaurant);
  const dishes = order.lines.flatMap(({ productId }) => dishOf(order, productId) ?? []);
  const hasAlcohol = dishes.some(({ kind }) => ["wine", "beer", "bottle", "liquor"].includes(kind));
  const isPickup = !isDelivery(order);
  const { orderContext } = sessionDetails(call);
  return {
    orderContext: {
      ...orderContext,
      checkCreated: order.checkoutAt !== undefined && order.lines.length > 0,
      checkCreatedAt: order.checkoutAt && new Date(order.checkoutAt).toISOString(),
      isCartContainsAlcoholItem: hasAlcohol,
      orderLockedForFraudSuspicion: false,
    },
    orderLockedForFraudSuspicion: false,
    paymentMethods: isPickup ? "BOTH" : "PAY_ONLINE",
    paymentFlagInfo: { webApplePay: true, webGooglePay: true },
    isCurbSideToGoAvailable: isPickup && !restaurant?.is("no curbside"),
    isInRestaurantPickupAvailable: isPickup,
    isCurbsideNotificationEnabled: true,
    cartEmptyURL: "/order-online?cartEmpty=true",
    dfpJSURL: "/fingerprint.js",
    deliveryGroup: order.delivery && { ...order.delivery, partySize: order.partySize },
    complimentaryItemEnabled: true,
    foodItemPresent: dishes.some(({ category }) => category !== "Drinks"),
    soupItemPresent: dishes.some(({ kind }) => kind === "soup"),
    beverageItemPresent: dishes.some(({ kind }) => kind === "drink"),
    utensilsList: ["SW", "PL", "BO", "CU", "IC", ...(givesBreadsticks(order.brand) ? ["BC"] : [])],
    noOfGuestEnabled: true,
    carryoutBagDetails: { isEnabled: restaurant?.place.state === "CA", cartHasBag: order.hasBag },
  };
}

interface SubmitRequest {
  /** Replaces the order's delivery quote. */
  quote: DeliveryQuote;
  orderId: string;
  requestedPickupDate: string;
  requestedPickupTime: string;
  paymentCollection: (PaymentEntry & {
    creditCards?: (object & { saveCardToProfile?: boolean })[];
  })[];
}

/**
 * Returns the time for which the order is placed. The request can change it, unless the order is
 * for "as soon as possible". For a courier's delivery at a chosen time, it contains the arrival.
 */
function dueOf(order: Order, restaurant: Restaurant, request: Partial<SubmitRequest>) {
  const { pickupEta } = request.quote ?? order.quote ?? {};
  if (order.type === 6 && order.scheduled && pickupEta) {
    return localTime(restaurant, Date.parse(pickupEta));
  }
  const { requestedPickupDate: date, requestedPickupTime: time } = request;
  const wished = date && time ? readTime(restaurant, date, time) : undefined;
  return order.asap || !wished ? localTime(restaurant, order.due ?? 0) : wished;
}

const placedAlready = {
  code: "CRT443",
  message: "This order has already been placed.",
  status: 409,
};

function placeOrder(call: Call) {
  const { world } = call;
  const request = bodyOf<SubmitRequest>(call);
  const order = orderOf(call, request.orderId);
  const restaurant = order && findRestaurant(order.brand, order.restaurant);
  if (!order || !restaurant) return unknownOrder();
  if (order.placed) {
    const { code, message, status } = world.resubmitError ?? placedAlready;
    return refusal(code, message, status);
  }
  if (!order.lines.length) return refusal("CRT410", "Your cart is empty.");

  const due = dueOf(order, restaurant, request);
  if (!hasRoom(world, restaurant, slotOf(due))) {
    return refusal("OrderService-800", "This time has just filled up.", 500);
  }
  if (unavailableLines(world, order, restaurant, due).length) {
    return refusal("OrderService-601", "Some items are no longer available.");
  }
  order.quote = request.quote ?? order.quote;
  if (order.type === 6 && Date.parse(order.quote?.expires ?? "") < world.clock.now()) {
    return refusal("CREATEDELIVERY-400", "DSP0007::Quote has expired");
  }

  const collection = request.paymentCollection ?? [];
  const { total } = totalsOf(order);
  const paid = charge(world, order.id, collection, { least: total, most: total });
  if ("code" in paid) return refusal(paid.code, paid.message);

  const guest = guestOf(call);
  for (const card of collection.flatMap(({ creditCards }) => creditCards ?? [])) {
    if (guest && card.saveCardToProfile) saveCard(guest, card as Parameters<typeof saveCard>[1]);
  }
  const { paymentCollection, ...answers } = request;
  order.due = due.valueOf();
  order.guestId = guest?.id;
  order.placed = {
    at: world.clock.now(),
    token: `T${world.nextId()}${restaurant.number}`.slice(0, 12),
    ...paid,
    request: answers,
  };
  startOrder(world, call.session, { restaurant: order.restaurant, guestId: guest?.id });
  const { id: orderId, placed } = order;
  return {
    response: { orderId, checkReferencePOS: placed.token, order: orderRecord(call, order) },
  };
}

/** Starts a dine-in pre-order, or continues the one in the request. */
function beginDineIn(call: Call) {
  const { orderId, restaurantNum, visitId } = call.query;
  const restaurant = findRestaurant(call.session.brand, restaurantNum);
  if (!restaurant?.hasWaitlist)
    return refusal("ORDER_AHEAD_NOT_AVAILABLE", "This restaurant takes no pre-orders.");
  const known = orderOf(call, orderId);
  const order =
    known?.type === 5 && !known.placed
      ? known
      : startOrder(call.world, call.session, { type: 5, guestId: guestOf(call)?.id });
  Object.assign(order, { restaurant: restaurant.number, visitId });
  return { statusCode: 200, order: { orderId: order.id, orderType: order.type } };
}

export const checkoutRoutes: Routes = {
  "GET INIT_DINE_IN_ORDER": beginDineIn,
  "GET CHECKOUT_INIT": (call) => ({ response: checkoutAttributes(call) }),
  "POST SUBMIT_ORDER": placeOrder,

  "GET CHECK_LOTSIDE_AVAIL": (call) => {
    const order = cartOf(call);
    const restaurant = findRestaurant(order.brand, order.restaurant);
    return { curbSideAvailable: Boolean(restaurant && !restaurant.is("no curbside")) };
  },
  "POST RATE_YOUR_VISIT": () => ({ successResponse: { feedbackSubmit: true } }),
};
