import { cartEvents } from "./cart-events";
import { generalEvents } from "./general-events";
import { menuEvents } from "./menu-events";
import { orderEvents } from "./order-events";
import { pickupEvents } from "./pickup-events";
import { serviceEvents } from "./service-events";
import { visitEvents } from "./visit-events";

/** `AnalyticsModel` has a method for each of these events. */
export const eventTable = {
  ...generalEvents,
  ...pickupEvents,
  ...menuEvents,
  ...cartEvents,
  ...orderEvents,
  ...visitEvents,
  ...serviceEvents,
};
