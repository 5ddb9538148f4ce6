/*
 * Maps the account's sections to the components that render them. Being a `Record` over
 * `MyAccountTabs`, the map must have an entry for each section, or the code doesn't type-check.
 */
import type { ComponentType } from "react";
import { MyAccountTabs } from "vornix/foundation/my-account";

import { EditProfileInfo } from "../profile/edit-profile-info";
import { PreferredLocation } from "./location/preferred-location";
import { OrderHistorySection } from "./order-history-section";
import { PaymentSection } from "./payment/payment-section";

export const MY_ACCOUNT_TABS_COMPS: Record<MyAccountTabs, ComponentType> = {
  [MyAccountTabs.ACCOUNT_PROFILE]: EditProfileInfo,
  [MyAccountTabs.ORDER_HISTORY]: OrderHistorySection,
  [MyAccountTabs.PAYMENT_OPTIONS]: PaymentSection,
  [MyAccountTabs.PREFERRED_LOCATION]: PreferredLocation,
};
