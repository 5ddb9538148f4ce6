import { keysForgottenAt } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";

/** An order may wait at its checkout while its guest pays a check. */
const ofOrder = [
  "CHECKOUT_PICKUP_METHOD",
  "GRATUITY_INFO",
  "LOCATION_MODEL",
  "ORDER_INS_INFO",
  "USER_PROFILE_MODEL",
];

/** Forgets the session, all but what the guest has said of their order. */
export const clearSession = (platformUtil: PlatformUtil) =>
  platformUtil.clearSessionStorage(
    keysForgottenAt("session").filter((key) => !ofOrder.includes(key)),
  );
