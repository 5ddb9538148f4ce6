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
      header: { showMobilePayHeader: true },
      loadShell: async () => (await import("vornix/features/mobile-pay/web/code-picture")).PayShell,
      skipShellFor: "paymentCode",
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
