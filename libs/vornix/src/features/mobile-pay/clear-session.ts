import { keysForgottenAt } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";

/** Data of an order, whose checkout may still be open below Mobile Pay. */
const orderKeys = [
  "CHECKOUT_PICKUP_METHOD",
  "GRATUITY_INFO",
  "LOCATION_MODEL",
  "ORDER_INS_INFO",
  "USER_PROFILE_MODEL",
];

/** Deletes the session's stored data, except for `orderKeys`. */
export const clearSession = (platformUtil: PlatformUtil) =>
  platformUtil.clearSessionStorage(
    keysForgottenAt("session").filter((key) => !orderKeys.includes(key)),
  );
