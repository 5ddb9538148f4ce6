import { page, type Routes, toCome } from "./route";

export const routes: Routes = {
  "/customer-service/order-status": page(
    "OrderStatus",
    async () => (await import("vornix/features/orders/tracking/view/order-tracking")).OrderTracking,
    {
      props: ({ query: { tkn = "", source } }, go) => ({ tkn, source, onPayNow: () => go("/pay") }),
    },
  ),
  "/customer-service/curbside-checkin": toCome("Curbside"),
};
