import { MyAccountTabs } from "vornix/foundation/my-account";
import { page, type Routes } from "./route";

const section = (tab: MyAccountTabs) =>
  page(
    "MyAccount",
    async () => (await import("vornix/features/account/web/my-account")).MyAccount,
    {
      props: ({ query }) => ({ tab, isEditing: query.isEditing === "true" }),
    },
  );

export const routes: Routes = {
  "/customer-service/account-profile": section(MyAccountTabs.ACCOUNT_PROFILE),
  "/customer-service/order-history": section(MyAccountTabs.ORDER_HISTORY),
  "/customer-service/express-checkout-settings": section(MyAccountTabs.PAYMENT_OPTIONS),
  "/customer-service/preferred-location": section(MyAccountTabs.PREFERRED_LOCATION),
};
