import type { MyAccountTabs } from "vornix/foundation/my-account";

/** Returns the web path of a section of the account. */
export const accountPath = (tab: MyAccountTabs) => `/customer-service/${tab}`;
