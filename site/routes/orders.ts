import { type Place, page, type Routes } from "./route";

const orderOf = ({ query }: Place) => ({ orderId: query.orderId });
const linkOf = ({ query: { tkn = "", source } }: Place) => ({ tkn, source });

export const routes: Routes = {
  "/commerce/order-confirmation": page(
    "OrderConfirmation",
    async () =>
      (await import("vornix/features/orders/confirmation/view/order-confirmation-page"))
        .OrderConfirmation,
    { title: "Your Order" },
  ),

  "/order-ahead/checkout": page(
    "DineInOrder",
    async () =>
      (await import("vornix/features/orders/dine-in/view/checkout/dine-in-checkout"))
        .DineInCheckout,
    { title: "Checkout", header: { isDineInLinks: true } },
  ),
  "/order-ahead/confirmation": page(
    "DineInOrder",
    async () =>
      (await import("vornix/features/orders/dine-in/view/confirmation/dine-in-confirmation"))
        .DineInConfirmation,
    {
      title: "Your Order",
      props: orderOf,
      header: { hideLinks: true, isDineInConfirmationPage: true },
      endsVisit: true,
    },
  ),

  "/customer-service/order-status": page(
    "OrderStatus",
    async () => (await import("vornix/features/orders/web/order-status-page")).OrderStatusPage,
    { title: "Order Status", props: linkOf },
  ),
  "/customer-service/curbside-checkin": page(
    "Curbside",
    async () =>
      (await import("vornix/features/orders/web/curbside-checkin-page")).CurbsideCheckinPage,
    { title: "Curbside Check-In" },
  ),
};
