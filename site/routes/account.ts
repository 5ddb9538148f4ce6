import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/customer-service/account-profile": toCome("MyAccount"),
  "/customer-service/order-history": toCome("MyAccount"),
  "/customer-service/express-checkout-settings": toCome("MyAccount"),
  "/customer-service/preferred-location": toCome("MyAccount"),
};
