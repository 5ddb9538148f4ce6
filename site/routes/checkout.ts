import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/commerce/checkout": toCome("Checkout"),
  "/commerce/order-confirmation": toCome("OrderConfirmation"),
  "/order-ahead/checkout": toCome("DineInOrder", { isDineInLinks: true }),
  "/order-ahead/confirmation": toCome("DineInOrder", {
    hideLinks: true,
    isDineInConfirmationPage: true,
  }),
  "/pay": toCome("MobilePay", { showMobilePayHeader: true }),
  "/pay-now": toCome("PayNow"),
};
