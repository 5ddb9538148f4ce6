import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";

/** Signs the guest out for good: neither a cookie nor a saved password stays. */
export async function forgetGuest(platform: PlatformUtil) {
  await platform.clearCookies();
  await platform.deleteFromSecureStore(storageKeys.APP_CRDS);
}
