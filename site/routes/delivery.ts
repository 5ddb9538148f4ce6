import { page, type Routes } from "./route";

const loadAddress = async () =>
  (await import("vornix/features/delivery/view/address/delivery-address")).DeliveryAddress;
/** A courier's offer, or the restaurants where the guest can fetch the order instead. */
const loadRestaurantAndTime = async () =>
  (await import("vornix/features/delivery/view/details/delivery-resturant-and-time"))
    .DeliveryResturantAndTime;
const loadDateAndTime = async () =>
  (await import("vornix/features/delivery/web/togo-delivery-date-and-time"))
    .TogoDeliveryDateAndTime;

export const routes: Routes = {
  "/delivery/catering-delivery-address": page("Delivery", loadAddress),
  "/delivery/restaurant-date-and-time": page("Delivery", loadRestaurantAndTime),
  "/delivery/togo-delivery-address": page("ToGoDelivery", loadAddress),
  "/delivery/togo-date-and-time": page("ToGoDelivery", loadDateAndTime),
  "/delivery/togo-delivery-show-quote": page("ToGoDelivery", loadRestaurantAndTime),
};
