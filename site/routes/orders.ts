import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { page, type Routes } from "./route";

export const routes: Routes = {
  "/commerce/order-confirmation": page(
    "OrderConfirmation",
    async () =>
      (await import("vornix/features/orders/confirmation/view/order-confirmation-page"))
        .OrderConfirmation,
    { props: ({ query }) => ({ orderId: query.orderId }) },
  ),

  "/order-ahead/checkout": page(
    "DineInOrder",
    async () =>
      (await import("vornix/features/orders/dine-in/view/checkout/dine-in-checkout"))
        .DineInCheckout,
    { header: { isDineInLinks: true } },
  ),
  "/order-ahead/confirmation": page(
    "DineInOrder",
    async () =>
      (await import("vornix/features/orders/dine-in/view/confirmation/dine-in-confirmation"))
        .DineInConfirmation,
    {
      props: ({ query }) => ({ orderId: query.orderId }),
      header: { hideLinks: true, isDineInConfirmationPage: true },
      endsVisit: true,
    },
  ),

  "/customer-service/order-status": page(
    "OrderStatus",
    async () => (await import("vornix/features/orders/tracking/view/order-tracking")).OrderTracking,
    {
      props: ({ query: { tkn = "", source } }, go) => ({ tkn, source, onPayNow: () => go("/pay") }),
    },
  ),
  "/customer-service/curbside-checkin": page(
    "Curbside",
    async () =>
      (await import("vornix/features/orders/curbside/view/curbside-checkin")).CurbsideCheckin,
    {
      props: ({ query: { tkn = "", source } }, go) => ({
        tokenId: tkn,
        checkInSource: source as CurbsideCheckinSource,
        onTrackOrder: (token = "") =>
          go(`/customer-service/order-status?tkn=${encodeURIComponent(token)}`),
      }),
    },
  ),
};
