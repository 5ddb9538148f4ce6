import type { MyAccountTabs } from "vornix/foundation/my-account";

/** The web path of a section of the account. */
export const accountPath = (tab: MyAccountTabs) => `/customer-service/${tab}`;
