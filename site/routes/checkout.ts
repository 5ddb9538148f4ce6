import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/commerce/checkout": toCome("Checkout"),
  "/commerce/order-confirmation": toCome("OrderConfirmation"),
  "/order-ahead/checkout": toCome("DineInOrder"),
  "/order-ahead/confirmation": toCome("DineInOrder"),
  "/pay": toCome("MobilePay"),
  "/pay-now": toCome("PayNow"),
};
