import { MyAccountTabs } from "vornix/foundation/my-account";
import { page, type Routes } from "./route";

const section = (title: string, tab: MyAccountTabs) =>
  page(
    "MyAccount",
    async () => (await import("vornix/features/account/web/my-account")).MyAccount,
    {
      title,
      props: ({ query }) => ({ tab, isEditing: query.isEditing === "true" }),
    },
  );

export const routes: Routes = {
  "/customer-service/account-profile": section("My Account", MyAccountTabs.ACCOUNT_PROFILE),
  "/customer-service/order-history": section("Order History", MyAccountTabs.ORDER_HISTORY),
  "/customer-service/express-checkout-settings": section(
    "Payment Options",
    MyAccountTabs.PAYMENT_OPTIONS,
  ),
  "/customer-service/preferred-location": section(
    "Preferred Restaurant",
    MyAccountTabs.PREFERRED_LOCATION,
  ),
};
