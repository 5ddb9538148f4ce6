import { page, type Routes } from "./route";

const loadShell = async () =>
  (await import("vornix/features/account/web/sign-in-first")).AccountShell;

/** All sections of the account share a component. */
const section = (title: string) =>
  page(
    "MyAccount",
    async () => (await import("vornix/features/account/web/my-account")).MyAccount,
    { title, loadShell },
  );

export const routes: Routes = {
  "/customer-service/account-profile": section("My Account"),
  "/customer-service/order-history": section("Order History"),
  "/customer-service/express-checkout-settings": section("Payment Options"),
  "/customer-service/preferred-location": section("Preferred Restaurant"),
};
