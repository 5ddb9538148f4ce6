import { page, type Routes } from "./route";

const catering = page(
  "Delivery",
  async () => (await import("vornix/features/delivery/web/catering-details")).CateringDetails,
  { title: "Catering Delivery" },
);

export const routes: Routes = {
  "/delivery/catering-delivery-address": page(
    "Delivery",
    async () => (await import("vornix/features/delivery/web/catering-address")).CateringAddress,
    {
      title: "Catering Delivery",
      loadShell: async () =>
        (await import("vornix/features/delivery/web/address-shell")).CateringShell,
      begin({ user }, { query }) {
        if (query.edit === "true") user.analyticsModel.isEditDelivery = true;
      },
    },
  ),
  "/delivery/restaurant-date-and-time": catering,
  "/delivery/togo-delivery-address": page(
    "ToGoDelivery",
    async () =>
      (await import("vornix/features/delivery/view/address/delivery-address")).DeliveryAddress,
    {
      title: "Delivery",
      loadShell: async () => (await import("vornix/features/delivery/web/address-shell")).TogoShell,
    },
  ),
  "/delivery/togo-date-and-time": page(
    "ToGoDelivery",
    async () =>
      (await import("vornix/features/delivery/web/togo-delivery-date-and-time"))
        .TogoDeliveryDateAndTime,
    { title: "Delivery Time" },
  ),
  "/delivery/togo-delivery-show-quote": page(
    "ToGoDelivery",
    async () => (await import("vornix/features/delivery/web/togo-quote")).TogoQuote,
    { title: "Delivery Quote" },
  ),
};
