import moment from "moment-timezone";
import type { Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { findRestaurant, milesBetween, type Restaurant, restaurantsOf } from "../world/restaurants";
import { recordOf, weekFrom } from "./restaurant-record";

/**
 * Returns the wanted restaurants near the request's position, the nearest first. Without a
 * position, returns all wanted ones.
 */
export function search(call: Call, isWanted: (restaurant: Restaurant) => boolean = () => true) {
  const { latitude, longitude, resultsPerPage, radius } = call.query;
  const all = restaurantsOf(call.session.brand).filter(isWanted);
  const record = (restaurant: Restaurant, miles?: number) => ({
    ...recordOf(call, restaurant),
    miles: miles && Math.round(miles * 100) / 100,
  });
  if (!latitude || !longitude) return all.map((restaurant) => record(restaurant));
  const from = { latitude: Number(latitude), longitude: Number(longitude) };
  return all
    .map((restaurant) => ({ restaurant, miles: milesBetween(from, restaurant.place) }))
    .filter(({ miles }) => !radius || miles <= Number(radius))
    .sort((a, b) => a.miles - b.miles)
    .slice(0, Number(resultsPerPage) || undefined)
    .map(({ restaurant, miles }) => record(restaurant, miles));
}

/** In miles. */
const DELIVERY_RANGE = 15;

const deliveringNearby = (call: Call) => ({
  restaurants: search(call, ({ delivers }) => delivers).filter(
    ({ miles = 0 }) => miles <= DELIVERY_RANGE,
  ),
});

export const unknownRestaurant = () => apiFailure(404, "REST404", "We can't find this restaurant.");

const banner = ({ origin }: Call, topic: string, buttonLink: string) => ({
  imageUrl: `${origin}/pictures/food/banner-${topic}.webp`,
  imageAltText: topic,
  imageWidth: 1170,
  imageHeight: 390,
  buttons: [{ coordinates: "40,280,400,350", buttonLink, data_link_info: `see our ${topic}` }],
});

export const restaurantRoutes: Routes = {
  "GET SEARCH_RESTAURANT": (call) => ({ restaurants: search(call) }),

  "GET LIST_LOCATIONS": (call) => ({
    restaurants: (call.query.restaurantNums ?? "")
      .split(",")
      .map((number) => findRestaurant(call.session.brand, number.trim()))
      .filter((restaurant) => restaurant !== undefined)
      .map((restaurant) => recordOf(call, restaurant)),
  }),

  /** With a date in the request, the hours begin on that date instead of today. */
  "GET RESTAURANT_DETAILS": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.params.restaurantNumber);
    if (!restaurant) return unknownRestaurant();
    const record = recordOf(call, restaurant);
    const date = moment.tz(call.query.rdpDate ?? "", "MM-DD-YYYY", restaurant.place.timeZone);
    if (date.isValid()) record.restaurantHours = weekFrom(restaurant, date, call.world.clock.now());
    return { restaurant: record };
  },

  "GET GET_DELIVERY_RESTAURANTS": deliveringNearby,
  "GET GET_EXTERNAL_DELIVERY_RESTAURANTS": deliveringNearby,

  "GET RESTAURANT_PDF_CONF": ({ session: { brand }, site }) => ({
    pdfMenuConfig: {
      isSingleMenu: false,
      locationEnabled: restaurantsOf(brand).map(({ number }) => number),
      restMenuConfig: restaurantsOf(brand).map(({ number }) => ({
        locationNum: String(number),
        fileName: `${number}.pdf`,
      })),
      multiMenuLandingPage: `${site}/menu-pdf/`,
      staticURL: `${site}/menu-pdf/`,
    },
  }),

  /** Returns a restaurant's advertisement: banners, or a text at busy restaurants. */
  "GET GET_TARGETERS": (call) => {
    const restaurant = findRestaurant(call.session.brand, call.query.restNumber);
    const words = { Title: "This week", Description: "What our guests like just now" };
    const banners = [
      banner(call, "desserts", "/menu/takeout"),
      banner(call, "drinks", "/happy-hour"),
    ];
    const targeter = restaurant?.is("busy") ? words : { metadata: banners };
    return { successresponse: { targeter } };
  },
};
