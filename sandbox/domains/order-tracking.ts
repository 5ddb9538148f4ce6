import type { Moment } from "moment-timezone";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { ProfileOrder } from "vornix/api/types/user-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure, Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import type { Order, Placement } from "../world/orders";
import { totalsOf } from "../world/pricing";
import { findRestaurant, localTime } from "../world/restaurants";
import { orderRecord } from "./order-record";
import { signedIn } from "./signed-in-guest";
import { isPaid, openCheckOf } from "./table-checks";

const MINUTE = 60_000;

type PlacedOrder = Order & { placed: Placement };
const isPlaced = (order: Order): order is PlacedOrder => order.placed !== undefined;

/** Returns the order's status changes so far. */
function stepsOf({ placed, due = placed.at }: PlacedOrder, now: number) {
  if (placed.cancelled) return [{ status: "CANCEL", at: placed.at }];
  const prepared = Math.max(due - 5 * MINUTE, placed.at + 2 * MINUTE);
  const steps = [
    { status: "OPEN", at: placed.at },
    { status: "FIREDTOKITCHEN", at: Math.max(due - 20 * MINUTE, placed.at + MINUTE) },
    { status: "PREPARED", at: prepared },
    {
      status: "CLOSED",
      at: placed.checkIn ? Math.max(prepared, placed.checkIn.at) + 4 * MINUTE : due + 20 * MINUTE,
    },
  ];
  return steps.filter(({ at }) => at <= now);
}

/** Formats the restaurant's local time as if it were UTC. */
const asUTC = (time: Moment) => `${time.format("YYYY-MM-DDTHH:mm:ss")}.000Z`;

function summary(call: Call, order: PlacedOrder): CheckSummary | undefined {
  const restaurant = findRestaurant(order.brand, order.restaurant);
  if (!restaurant) return;
  const { placed, due = placed.at } = order;
  const now = call.world.clock.now();
  const at = (moment: number) => localTime(restaurant, moment);
  const steps = stepsOf(order, now);
  const { checkIn, request } = placed;
  const record = orderRecord(call, order);
  const opensAt = due - 15 * MINUTE;
  const orderStatus = steps[steps.length - 1].status;
  const check = openCheckOf(call, order);
  const vehicle = checkIn?.vehicle as { vehicleType: string; vehicleColor: string } | undefined;
  return {
    header: { timeStamp: at(now).format() },
    orderSummary: {
      orderStatus,
      orderDateTime: asUTC(at(placed.at)),
      pickUpDateTime: asUTC(at(due)),
      checkInDateTime: checkIn && asUTC(at(checkIn.at)),
      pickUpTimestamp: at(due).format(),
      checkInAvailableAfter: at(opensAt).format(),
      checkInAvailable: now >= opensAt && !checkIn && !["CLOSED", "CANCEL"].includes(orderStatus),
      guestCheckedIn: Boolean(checkIn),
      fulfillmentMethod: request.carType ? "CURBSIDE" : "WALKIN",
      vehicleInformation: request.carType
        ? {
            vehicleType: vehicle?.vehicleType ?? String(request.carType),
            vehicleColor: vehicle?.vehicleColor ?? String(request.carColor),
          }
        : undefined,
      ParkingSpot: checkIn?.spot,
      isPaymentRequired: check !== undefined && !isPaid(check),
      totalAmount: record.priceInfo?.total,
      tipAmount: placed.tip,
      orderIDs: {
        orderID: [
          { ID: record.orderNumber ?? order.id, source: "KV" },
          { ID: `V${order.id}`, source: "VOSK" },
        ],
      },
      checkNumber: order.id.replace(/\D/g, ""),
      tokenID: check?.code ?? placed.token,
      corporationID: "7",
      locationNumber: String(restaurant.number),
      guestName: { firstName: String(request.firstName), lastName: String(request.lastName) },
    },
    orderHistory: {
      statusHistory: {
        statuses: steps.map(({ status, at: moment }) => ({
          status,
          dateTime: at(moment).format(),
        })),
      },
    },
  };
}

/**
 * Finds an order by its token. An order that is paid at the restaurant is also found by its check's
 * code.
 */
const byToken = (call: Call, token: string | undefined) =>
  [...call.world.orders.values()]
    .filter(isPlaced)
    .find((order) => order.placed.token === token || openCheckOf(call, order)?.code === token);

const checkSummary = (call: Call) => {
  const order = byToken(call, call.query.tkn);
  return (
    (order && summary(call, order)) ??
    new Reply(404, { Detail: [{ FaultCode: "NOT_FOUND", Description: "There is no such order." }] })
  );
};

interface CheckInRequest {
  orderIDs: { orderID: { ID: string }[] };
  vehicleInformation: unknown;
  ParkingSpot: string;
  ParkingDescription: string;
}

function checkIn(call: Call) {
  const { orderIDs, ...request } = bodyOf<CheckInRequest>(call);
  const id = orderIDs?.orderID[0]?.ID;
  const order = [...call.world.orders.values()]
    .filter(isPlaced)
    .find((known) => `V${known.id}` === id);
  if (!order) return apiFailure(404, "CRB404", "There is no such order.");
  const now = call.world.clock.now();
  order.placed.checkIn ??= {
    at: now,
    vehicle: request.vehicleInformation,
    spot: request.ParkingSpot,
    description: request.ParkingDescription,
  };
  return { header: { timeStamp: new Date(now).toISOString() } };
}

const historyOf = (call: Call, guestId: string) =>
  [...call.world.orders.values()]
    .filter(isPlaced)
    .filter((order) => order.guestId === guestId && order.brand === call.session.brand)
    .sort((a, b) => b.placed.at - a.placed.at);

function historyRow(call: Call, order: PlacedOrder): ProfileOrder {
  const record = orderRecord(call, order);
  return {
    id: order.id,
    orderId: order.id,
    orderNumber: record.orderNumber,
    restaurantName: record.restaurantName,
    submittedDate: record.submittedDate,
    orderType: record.orderType,
    pickupDate: record.pickupDate,
    pickupTime: record.pickupTime,
    deliveryDate: record.deliveryDate,
    deliveryTime: record.deliveryTime,
    // Includes the tip.
    amount: (totalsOf(order).total + Math.round(order.placed.tip * 100)) / 100,
    extDeliveryTrackingUrl: record.shippingGroup?.extDeliveryTrackingUrl,
    items: record.commerceItems?.map((item) => ({
      productid: item.productId,
      productDisplayName: item.displayName,
      productLargeImageUrl: item.productRef?.largeImageUrl,
    })),
  };
}

export const orderTrackingRoutes: Routes = {
  "GET CURBSIDE_CHECK_SUMMARY_API": checkSummary,
  "GET CURBSIDE_CHECK_SUMMARY_APIv2": checkSummary,
  "PUT CURBSIDE_CHECK_IN_API": checkIn,
  "PUT GUEST_AT_RESTAURANT_VICINITY": () => ({ statusCode: 200, statusMessage: "Success" }),

  "GET USER_PROFILE_ORDERS": signedIn((call, guest) => {
    const orderSummary = historyOf(call, guest.id).map((order) => historyRow(call, order));
    return { response: { totalordercount: orderSummary.length, orderSummary } };
  }),
  "GET ORDER_HISTORY_API": signedIn((call, guest) => ({
    orderHistory: {
      orderSummary: historyOf(call, guest.id).map((order) => ({ order: orderRecord(call, order) })),
    },
  })),
  /** Returns the placed orders with the given ids. */
  "POST ORDER_DETAILS": (call) => {
    const { ordersInfo } = bodyOf<{ ordersInfo: Record<string, { orderId?: string }[]> }>(call);
    const orders = (ordersInfo?.["atg-rest-values"] ?? []).flatMap(({ orderId }) => {
      const order = call.world.orders.get(orderId ?? "");
      return order && isPlaced(order) ? [{ order: orderRecord(call, order) }] : [];
    });
    return { successResponse: { orderDetails: orders } };
  },
};
