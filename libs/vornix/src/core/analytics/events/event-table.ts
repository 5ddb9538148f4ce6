import { cartEvents } from "./cart-events";
import { generalEvents } from "./general-events";
import { menuEvents } from "./menu-events";
import { orderEvents } from "./order-events";
import { pickupEvents } from "./pickup-events";
import { serviceEvents } from "./service-events";
import { visitEvents } from "./visit-events";

/** Every event that is built from its arguments alone. */
export const eventTable = {
  ...generalEvents,
  ...pickupEvents,
  ...menuEvents,
  ...cartEvents,
  ...orderEvents,
  ...visitEvents,
  ...serviceEvents,
};
