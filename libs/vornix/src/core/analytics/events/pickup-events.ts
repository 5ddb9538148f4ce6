import { event, type Id, type Text } from "./event";

export interface Point {
  latitude: number;
  longitude: number;
}

/** Events for the choice of the restaurant and the pickup time. */
export const pickupEvents = {
  dispatchLocationSearchModalEvent: ({ latitude, longitude }: Point) =>
    event("LocationSearchModal", { coordinates: `${latitude}, ${longitude}` }),
  dispatchSearchMyLocationEvent: (
    point: readonly number[],
    numberOfResults?: number,
    restaurantIds?: readonly Id[],
  ) => event("SearchMyLocation", { coordinates: point.join(", "), numberOfResults, restaurantIds }),
  dispatchSetLocationDataEvent: (latitude?: number, longitude?: number) =>
    event("SetLocationData", { latitude, longitude }),

  dispatchLocationChangedEvent: (
    newRestaurantNumber?: Id,
    prevResturantNumber?: Id,
    asap?: boolean | null,
  ) =>
    event("LocationChange", {
      location: {
        newRestaurantNumber,
        prevResturantNumber,
        restNum: newRestaurantNumber,
        changed: true,
      },
      asap,
    }),
  dispatchLocationConfirmChangeEvent: (
    restaurantId?: Id,
    restNum?: Id,
    locationChanged?: boolean,
    pickupDate?: Text,
    pickupTime?: Text,
    dateTimeChanged?: boolean,
    orderType?: Id,
    orderTypeChanged?: boolean,
  ) =>
    event("LocationConfirmChange", {
      location: { restaurantId, restNum, locationChanged },
      dateTime: { pickupDate, pickupTime, dateTimeChanged },
      orderType,
      orderTypeChanged,
    }),

  dispatchTimeConfirmChangeEvent: (date?: Text, time?: Text, asap?: boolean | null) =>
    event("TimeConfirmChange", { date, time, asap }),
  dispatchFetchTimesEvent: (
    restaurantId?: Id,
    restNum?: Id,
    selectedCalendarDate?: Text | Date,
    orderType?: Id,
    asap?: boolean | null,
  ) =>
    event("FetchTimes", {
      location: { restaurantId, restNum },
      selectedCalendarDate,
      orderType,
      asap,
    }),
  dispatchSetOrderPickupTimeEvent: (date?: Text, time?: Text, asap?: boolean | null) =>
    event("SetOrderPickupTime", { date, time, asap }),
  dispatchSetOrderPickupTimeAndLocationEvent: (
    restaurantId?: Id,
    restNum?: Id,
    date?: Text,
    time?: Text,
    asap?: boolean | null,
    extra?: object,
  ) =>
    event("SetOrderPickupTimeAndLocation", {
      ...extra,
      location: { restaurantId, restNum },
      date,
      time,
      asap,
    }),
};
