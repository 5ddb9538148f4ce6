import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/delivery/catering-delivery-address": toCome("Delivery"),
  "/delivery/restaurant-date-and-time": toCome("Delivery"),
  "/delivery/togo-delivery-address": toCome("ToGoDelivery"),
  "/delivery/togo-date-and-time": toCome("ToGoDelivery"),
  "/delivery/togo-delivery-show-quote": toCome("ToGoDelivery"),
};
