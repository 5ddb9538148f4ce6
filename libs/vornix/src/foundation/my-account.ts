/** The tabs of the account page, by their path under "/customer-service/". */
export const MyAccountTabs = {
  ACCOUNT_PROFILE: "account-profile",
  ORDER_HISTORY: "order-history",
  PAYMENT_OPTIONS: "express-checkout-settings",
  PREFERRED_LOCATION: "preferred-location",
} as const;
export type MyAccountTabs = (typeof MyAccountTabs)[keyof typeof MyAccountTabs];

/** Pages whose content needs a signed-in guest. */
export const MY_ACCOUNT_PROTECTED_ROUTE: readonly string[] = [
  "/customer-service/account-profile",
  "/customer-service/express-checkout-settings",
  "/customer-service/order-history",
  "/customer-service/preferred-location",
];
