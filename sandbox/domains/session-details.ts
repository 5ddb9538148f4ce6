import type { SessionRecord } from "vornix/api/types/user-types";
import type { Call } from "../frame/call";
import { isDelivery, type Order } from "../world/orders";
import { findRestaurant, localTime, type Restaurant } from "../world/restaurants";
import { openOrder } from "../world/session";
import { guestOf } from "./signed-in-guest";

/** The limits of an order: amounts in dollars, and the largest quantity of a line. */
export const thresholds = {
  orderAmountThreshold: 300,
  cateringPickupOrderAmountThreshold: 1500,
  cateringDeliveryMinOrderAmountThreshold: 100,
  cateringDeliveryOrderAmountThreshold: 1500,
  orderAheadOrderAmountThreshold: 250,
  externalDeliveryOrderAmountThreshold: 300,
  maxQuantityThreshold: 25,
};

/** Formats a timestamp in the restaurant's time zone, as "MM/DD/YYYY" and "hh:mm A". */
export function wallClock(restaurant: Restaurant | undefined, moment: number | undefined) {
  if (!restaurant || moment === undefined) return;
  const local = localTime(restaurant, moment);
  return { date: local.format("MM/DD/YYYY"), time: local.format("hh:mm A") };
}

export const confirmationOf = ({ confirmedAt }: Order) =>
  confirmedAt === undefined
    ? undefined
    : { confirmed: true, time: new Date(confirmedAt).toISOString() };

const alcoholRules = ({ place }: Restaurant) => ({
  isAlcoholAllowedForToGo: place.state !== "PA",
  isBeerAllowedForToGo: place.state !== "PA",
  isWineAllowedForToGo: place.state !== "PA",
  isLiquorAllowedForToGo: false,
  isAlcoholAllowedForDelivery: false,
});

/** Returns the session in the services' format. */
export function sessionDetails(call: Call): SessionRecord {
  const guest = guestOf(call);
  const order = openOrder(call.world, call.session, guest?.id);
  const restaurant = findRestaurant(call.session.brand, order?.restaurant);
  const due = wallClock(restaurant, order?.due);
  return {
    profile: { transient: !guest },
    ...thresholds,
    displayGuestNameField: true,
    orderAheadItemDescEnabled: true,
    orderContext: {
      orderId: order?.id,
      orderTypeValue: order?.type ?? 0,
      itemCount: order?.lines.reduce((sum, { quantity }) => sum + quantity, 0) ?? 0,
      showCalories: true,
      ...(order && { pickupLocationTimeConfirmation: confirmationOf(order) }),
      ...(order && due && !isDelivery(order)
        ? { actualPickupDate: due.date, actualPickupTime: due.time }
        : {}),
    },
    ...(order && {
      asapSelected: order.asap,
      asapEnabled: true,
    }),
    ...(order?.delivery && {
      deliveryGroup: {
        ...order.delivery,
        partySize: order.partySize,
        scheduledSelected: order.scheduled,
        deliveryServiceDateTime: due && {
          deliveryDate: due.date,
          deliveryTime: due.time,
          time: order.due,
          deliveryDropOffDateTime: order.quote?.dropOffEta,
        },
      },
    }),
    ...(restaurant && {
      restaurantDetails: {
        restaurantNumber: restaurant.number,
        restaurantId: restaurant.id,
        timeZone: restaurant.place.timeZone,
        dayLightSavingTime: restaurant.place.timeZone !== "America/Phoenix",
        ...alcoholRules(restaurant),
        alcoholForExternalDeliveryEnabled: false,
        enableNABOrderAhead: true,
      },
    }),
  };
}
