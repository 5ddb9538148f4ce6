import { loadedLater, type StoreFactories } from "vornix/core/page-stores";
import { page, type Routes } from "./route";

export const routes: Routes = {
  "/commerce/checkout": page(
    "Checkout",
    async () => (await import("vornix/features/checkout/web/checkout-page")).CheckoutPage,
    { title: "Checkout", hasSteps: true },
  ),
  "/pay": page(
    "MobilePay",
    async () => (await import("vornix/features/mobile-pay/web/mobile-pay-page")).MobilePayPage,
    {
      title: "Pay Your Check",
      props: ({ query }) => ({ paymentCode: query.paymentCode }),
      header: { showMobilePayHeader: true },
    },
  ),
  "/pay-now": page(
    "PayNow",
    async () => (await import("vornix/features/mobile-pay/web/call-in-pay-now")).CallInPayNow,
    {
      title: "Pay for Your Order",
      props: ({ query }) => ({ tkn: query.tkn }),
      begin: ({ payNow }, { query }) => payNow?.loadCheck(query.tkn),
    },
  ),
};

export const stores: StoreFactories = {
  gcCheckout: loadedLater(
    () => import("vornix/features/checkout/web/gift-cards/gc-checkout"),
    ({ GCCheckout }, root) => new GCCheckout(root),
  ),
  payNow: loadedLater(
    () => import("vornix/features/mobile-pay/web/pay-now"),
    ({ PayNow }, root) => new PayNow(root),
  ),
};
