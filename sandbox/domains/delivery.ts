import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import { bodyOf, type Call } from "../frame/call";
import type { Routes } from "../frame/router";
import { leadTimeOf } from "../world/kitchen";
import { findRestaurant, localTime, milesBetween } from "../world/restaurants";
import { cartOf, readTime, refusal, unavailableItemsError, unavailableLines } from "./ordering";

const MINUTE = 60_000;

interface DropOff {
  addressLine1: string;
  addressLine2: string;
  companyName: string;
  city: string;
  state: string;
  zipcode: string;
  country: string;
  latitude: number;
  longitude: number;
}

const placeOf = (address: Partial<DropOff>) => ({
  address1: address.addressLine1,
  address2: address.addressLine2,
  companyName: address.companyName,
  city: address.city,
  state: address.state,
  postalCode: address.zipcode,
  country: address.country,
  latitude: address.latitude,
  longitude: address.longitude,
});

interface QuoteRequest {
  dropOffAddress: DropOff;
  pickupRestaurantNumber: string;
  pickupDate: string;
  pickupTime: string;
}

/** Returns the delivery partner's quote. */
function quote(call: Call) {
  const request = bodyOf<QuoteRequest>(call);
  const restaurant = findRestaurant(call.session.brand, request.pickupRestaurantNumber);
  if (!restaurant?.delivers)
    return refusal("CREATEQUOTE-404", "This restaurant doesn't deliver.", 422);
  const { latitude, longitude } = request.dropOffAddress ?? {};
  const miles = latitude && longitude ? milesBetween(restaurant.place, { latitude, longitude }) : 5;
  if (miles > 15) return refusal("CREATEQUOTE-422", "This address is out of reach.", 422);

  const now = call.world.clock.now();
  const wished = readTime(restaurant, request.pickupDate ?? "", request.pickupTime ?? "");
  const soonest = now + leadTimeOf(restaurant) * MINUTE;
  const pickup = Math.max(wished?.valueOf() ?? 0, soonest);
  const arrival = pickup + (10 + Math.round(miles * 3)) * MINUTE;
  const text = (moment: number) => new Date(moment).toISOString();
  const response: DeliveryQuote = {
    quoteId: `q${call.world.nextId()}`,
    created: text(now),
    expires: text(now + 15 * MINUTE),
    pickupEta: text(pickup),
    dropOffEta: text(arrival),
    dropOffDeadline: text(arrival + 30 * MINUTE),
    deliveryFee: Math.round((4.99 + miles * 0.5) * 100) / 100,
    deliveryChannel: "PARTNER",
  };
  return response;
}

interface DeliveryRequest {
  dropOffAddress: DropOff;
  restaurantNum: string;
  deliveryDate: string;
  deliveryTime: string;
  quote: DeliveryQuote;
  asapSelected: boolean;
  scheduledSelected: boolean;
}

/** Changes the cart to a delivery order with the given quote. */
function createDelivery(call: Call) {
  const { world } = call;
  const request = bodyOf<DeliveryRequest>(call);
  const restaurant = findRestaurant(call.session.brand, request.restaurantNum);
  if (!restaurant || !request.quote)
    return refusal("CREATEDELIVERY-400", "There is no quote for this.");
  if (Date.parse(request.quote.expires ?? "") < world.clock.now()) {
    return refusal("CREATEDELIVERY-400", "DSP0007::Quote has expired");
  }
  const order = cartOf(call);
  const wished = readTime(restaurant, request.deliveryDate ?? "", request.deliveryTime ?? "");
  const due = wished ?? localTime(restaurant, Date.parse(request.quote.pickupEta ?? ""));
  const refused = unavailableLines(world, { ...order, type: 6 }, restaurant, due);
  if (refused.length) return unavailableItemsError(refused);
  Object.assign(order, {
    type: 6,
    restaurant: restaurant.number,
    due: due.valueOf(),
    asap: Boolean(request.asapSelected),
    scheduled: Boolean(request.scheduledSelected),
    quote: request.quote,
    delivery: placeOf(request.dropOffAddress ?? {}),
    confirmedAt: world.clock.now(),
  });
  return { statusCode: 200, statusMessage: "Success", orderId: order.id, quote: order.quote };
}

interface CateringRequest extends DropOff {
  restaurantNum: string;
  deliveryDate: string;
  deliveryTime: string;
  partySize: number;
}

const setTime = (call: Call) => {
  const order = cartOf(call);
  const request = bodyOf<CateringRequest>(call);
  const restaurant = findRestaurant(order.brand, order.restaurant);
  const due =
    restaurant && readTime(restaurant, request.deliveryDate ?? "", request.deliveryTime ?? "");
  if (!due) return refusal("CRT416", "Please choose a date and a time.");
  Object.assign(order, { due: due.valueOf(), asap: false });
  order.partySize = request.partySize ?? order.partySize;
  return { status: "success", orderId: order.id };
};

export const deliveryRoutes: Routes = {
  "POST EXTERNAL_DELIVERY_CREATE_QUOTE": quote,
  "POST EXTERNAL_DELIVERY_CREATE": createDelivery,

  // Catering
  "PUT SET_DELIVERY_ADDRESS": (call) => {
    const request = bodyOf<CateringRequest>(call);
    const restaurant = findRestaurant(call.session.brand, request.restaurantNum);
    if (!restaurant?.delivers) return refusal("CRT478", "This restaurant doesn't deliver.");
    const order = cartOf(call);
    Object.assign(order, { type: 2, restaurant: restaurant.number, delivery: placeOf(request) });
    return { status: "success", orderId: order.id };
  },
  "PUT SET_DELIVERY_TIME": setTime,
};
