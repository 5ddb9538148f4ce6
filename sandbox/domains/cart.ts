import type { Moment } from "moment-timezone";
import { bodyOf, type Call } from "../frame/call";
import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { earliestPickup, leadTimeOf } from "../world/kitchen";
import type { Dish } from "../world/menu/catalogue";
import { optionsOf, skusOf } from "../world/menu/configuration";
import { isPickup, type Order, type OrderLine } from "../world/orders";
import { coupons, dishOf, totalsOf } from "../world/pricing";
import { localTime, type Restaurant } from "../world/restaurants";
import { startOrder } from "../world/session";
import { obstacleOf, preparationHours } from "./dish-availability";
import { orderRecord } from "./order-record";
import {
  cartOf,
  moveOrder,
  orderOf,
  refusal,
  refusalOfOrders,
  restaurantOf,
  soonest,
  timeObstacle,
  unavailableLines,
  unknownOrder,
} from "./ordering";
import { confirmationOf, thresholds } from "./session-details";

/** An order line, as the app sends it. */
interface LineRequest {
  orderId: string;
  commerceId: string;
  productId: string;
  skuId: string;
  selectedIds: string;
  quantity: number;
  itemInstructions: string | null;
  guestName: string | null;
  itemCourse: string;
}

const orderResponse = (call: Call, order: Order, restaurant?: Restaurant) => ({
  response: {
    order: orderRecord(call, order),
    leadTime: restaurant ? leadTimeOf(restaurant) : undefined,
    isAsapSelected: order.asap,
    pickupLocationTimeConfirmation: confirmationOf(order),
  },
});

const maxAmountOf = ({ type }: Order) =>
  ({
    2: thresholds.cateringDeliveryOrderAmountThreshold,
    3: thresholds.cateringPickupOrderAmountThreshold,
    5: thresholds.orderAheadOrderAmountThreshold,
    6: thresholds.externalDeliveryOrderAmountThreshold,
  })[type] ?? thresholds.orderAmountThreshold;

/**
 * True if the size is unknown, or if a required option group of the size or of a chosen option has
 * no choice.
 */
function lacksChoice(dish: Dish, { skuId, selectedIds }: OrderLine) {
  const sku = skusOf(dish).find(({ id }) => id === skuId);
  if (!sku) return true;
  const chosen = new Set(selectedIds);
  const carriers = [
    sku,
    ...[...optionsOf(sku).values()]
      .map(({ option }) => option)
      .filter(({ newSelectedId }) => chosen.has(newSelectedId)),
  ];
  return carriers
    .flatMap(({ configurationProperty }) => configurationProperty ?? [])
    .some(
      ({ configs, configurationOption }) =>
        configs?.isMandatory &&
        !configurationOption?.some(({ newSelectedId }) => chosen.has(newSelectedId)),
    );
}

/** Returns an error if the line can't be ordered. `order` already contains the line. */
function lineObstacle(
  call: Call,
  order: Order,
  line: OrderLine,
  restaurant: Restaurant,
): Reply | undefined {
  const dish = dishOf(order, line.productId);
  if (!dish) return refusal("CRT404", "This item is no longer on the menu.");
  if (lacksChoice(dish, line))
    return refusal("CRT412", `Please complete your choices for ${dish.name}.`);
  if (line.quantity > thresholds.maxQuantityThreshold) {
    return refusal("CRT417", "That is more than we can take online.");
  }
  const { world } = call;
  const due = localTime(
    restaurant,
    order.due ?? soonest(world, restaurant)?.valueOf() ?? world.clock.now(),
  );
  const occasion = { world, restaurant, due, orderType: order.type };
  const obstacle = obstacleOf(dish, line.selectedIds, occasion);
  if (obstacle) return refusal(obstacle.code, obstacle.message);
  if (totalsOf(order).subtotal > maxAmountOf(order) * 100) {
    return refusal("CRT419", "That is more than we can take online.");
  }
  const ready = localTime(restaurant, world.clock.now()).add(preparationHours(dish), "hours");
  if (due >= ready || !preparationHours(dish)) return;
  ready.add(15 - (ready.minute() % 15), "minutes");
  if (timeObstacle(world, restaurant, ready)) {
    return refusal("CRT481", `${dish.name} needs more time than is left today.`);
  }
  const time = `<span class="hide" name="caluclatedPickupTime">${ready.format("MM/DD/YY hh:mm A")}</span>`;
  return refusal(
    "cart_TimeConflicts",
    `<p>${time}${dish.name} takes longer. Your order can be ready at ${ready.format("h:mm A")}.</p>`,
  );
}

const lineOf = (call: Call, id: string): OrderLine => {
  const request = bodyOf<LineRequest>(call);
  return {
    id,
    productId: request.productId ?? "",
    skuId: request.skuId ?? "",
    selectedIds: (request.selectedIds ?? "").split(",").filter(Boolean),
    quantity: Math.max(1, Number(request.quantity ?? 1)),
    instructions: request.itemInstructions ?? null,
    guestName: request.guestName ?? null,
    course: request.itemCourse ?? "DEFAULT_COURSE",
  };
};

function addLine(call: Call) {
  const order = cartOf(call);
  const restaurant = restaurantOf(call, order);
  if (!restaurant) return refusal("CRT402", "Please choose a restaurant first.");
  const { orderType = order.type } = bodyOf<{ orderType: number }>(call);
  const noOrders = refusalOfOrders(restaurant, orderType);
  if (noOrders) return noOrders;
  if (order.restaurant !== restaurant.number || order.due === undefined) {
    const refused = moveOrder(call, order, restaurant);
    if (refused) return refused;
    order.confirmedAt ??= call.world.clock.now();
  }
  const line = lineOf(call, `ci${call.world.nextId()}`);
  const refused = lineObstacle(call, { ...order, lines: [...order.lines, line] }, line, restaurant);
  if (refused) return refused;
  order.lines.push(line);
  return orderResponse(call, order, restaurant);
}

function changeLine(call: Call) {
  const order = cartOf(call);
  const restaurant = restaurantOf(call, order);
  const { commerceId = "" } = bodyOf<LineRequest>(call);
  const place = order.lines.findIndex(({ id }) => id === commerceId);
  if (!restaurant || place < 0) return refusal("CRT405", "This item is no longer in your cart.");
  const line = lineOf(call, commerceId);
  const lines = order.lines.with(place, line);
  const refused = lineObstacle(call, { ...order, lines }, line, restaurant);
  if (refused) return refused;
  // A changed line moves to the end of the order.
  order.lines = [...order.lines.toSpliced(place, 1), line];
  return orderResponse(call, order, restaurant);
}

const withOrder =
  (handler: (call: Call, order: Order) => unknown) =>
  (call: Call): unknown => {
    const { orderId = call.query.orderId } = bodyOf<{ orderId: string }>(call);
    const order = orderId ? orderOf(call, orderId) : cartOf(call);
    return order ? handler(call, order) : unknownOrder();
  };

const changeBag = (hasBag: boolean) =>
  withOrder((call, order) => {
    order.hasBag = hasBag;
    return { response: { order: orderRecord(call, order) } };
  });

/**
 * Returns an error if the order's time is no longer available. An order for "as soon as possible"
 * moves to the next free time of today instead, if there is one.
 */
function checkTime({ world }: Call, order: Order, restaurant: Restaurant, due: Moment) {
  const obstacle = timeObstacle(world, restaurant, due);
  const next = soonest(world, restaurant);
  // After the error CRT426, the app moves the order to the next free time, so only orders that are
  // due before it get this error.
  const isMissed = isPickup(order) && due < (next ?? earliestPickup(world, restaurant));
  if (!obstacle && !isMissed) return;
  if (order.asap && next) {
    order.due = next.valueOf();
  } else if (!order.asap && (isMissed || obstacle?.code === "CRT471")) {
    return refusal("CRT426", "Your pickup time is no longer available.");
  } else return refusal("CRT411", "Please choose a new date and time.");
}

/** Checks the restaurant, items, time and coupon before the guest pays. */
function beginCheckout(call: Call, order: Order) {
  const { world } = call;
  const restaurant = restaurantOf(call, order);
  if (!restaurant || !order.lines.length) return refusal("CRT410", "Your cart is empty.");
  const due = order.due && localTime(restaurant, order.due);
  if (!due) return refusal("CRT411", "Please choose a new date and time.");
  const refused = unavailableLines(world, order, restaurant, due);
  if (refused.length) {
    const message =
      "Some items are no longer available. If you continue, they will be removed from your cart.";
    return new Reply(400, {
      statusCode: 400,
      statusMessage: message,
      errors: [{ errorCode: "OrderService-601", errorMessage: message }],
      unavailableItems: refused,
    });
  }
  const noTime = checkTime(call, order, restaurant, due);
  if (noTime) return noTime;
  const coupon = order.coupon && coupons[order.coupon];
  if (coupon && totalsOf(order).subtotal < coupon.least) {
    return refusal("CRT422", "Your order is smaller than this coupon wants.");
  }
  order.checkoutAt = world.clock.now();
  return { statusCode: 200, statusMessage: "Success" };
}

export const cartRoutes: Routes = {
  "POST CART": addLine,
  "PUT CART": changeLine,
  "DELETE CART": withOrder((call, order) => {
    if (!order.lines.some(({ id }) => id === call.query.commerceId)) {
      return refusal("CRT405", "This item is no longer in your cart.");
    }
    order.lines = order.lines.filter(({ id }) => id !== call.query.commerceId);
    return orderResponse(call, order, restaurantOf(call, order));
  }),
  "GET CART_ORDER_DETAILS": withOrder((call, order) => ({
    response: { order: orderRecord(call, order) },
  })),

  /**
   * Replaces the order with an empty one. Type 1 is a gift card order, and type 5 a dine-in
   * pre-order.
   */
  "PUT CLEAR_CART": withOrder((call, order) => {
    const { restaurant, due, asap, confirmedAt, guestId } = order;
    const type = order.type === 1 ? 0 : order.type;
    const kept = type === 5 ? { guestId } : { restaurant, due, asap, type, confirmedAt, guestId };
    // Without this, a signed-in guest would get the old order back as an unfinished one.
    order.lines = [];
    return { orderId: startOrder(call.world, call.session, kept).id, statusCode: 200 };
  }),

  "PUT APPLY_COUPON": withOrder((call, order) => {
    const code = (bodyOf<{ couponCode: string }>(call).couponCode ?? "").trim().toUpperCase();
    const coupon = Object.hasOwn(coupons, code) ? coupons[code] : undefined;
    if (!coupon) return refusal("CPN401", "We don't know this coupon.");
    if (totalsOf(order).subtotal < coupon.least) {
      return refusal("CPN402", `This coupon is for orders from $${coupon.least / 100}.`);
    }
    order.coupon = code;
    return { response: { order: orderRecord(call, order) } };
  }),
  "PUT REMOVE_COUPON": withOrder((call, order) => {
    order.coupon = undefined;
    return { response: { order: orderRecord(call, order) } };
  }),
  "POST APPLY_BAG_FEE": changeBag(true),
  "DELETE REMOVE_BAG_FEE": changeBag(false),

  "PUT SET_DELIVERY_PARTY_SIZE": withOrder((call, order) => {
    order.partySize = Number(bodyOf<{ partySize: number }>(call).partySize);
    return { statusCode: 200, status: "success" };
  }),
  "PUT INITIATE_CHECKOUT": withOrder(beginCheckout),
  "PUT UPDATE_DELIVERY_COOKIE": withOrder((call, { id }) => {
    startOrder(call.world, call.session);
    return { orderId: id, statusCode: 200 };
  }),
};
