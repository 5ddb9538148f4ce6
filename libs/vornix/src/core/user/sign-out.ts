import { when } from "mobx";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { savedCredentialsKey } from "./saved-credentials";
import type { User } from "./user";

/** What the phone keeps of a guest for quicker starts. */
const keysOfGuest = [
  "USER_PROFILE",
  "ORDER_HISTORY",
  "FREQUENTLY_ORDERED_ITEMS",
  "FAVORITE_PRODUCTS",
  "LOCKERS_BY_OWNER",
  "PROFILE_ORDER_HISTORY",
  "ORDER_HISTORY_DETAILS",
  "ORDER_HISTORY_DETAILS_NEW",
];

/**
 * Signs the guest out and starts the app anew. A sign-in that still runs ends first, or it would
 * bring the guest back.
 */
export async function signOut(
  user: User,
  error: Error | null | undefined,
  forgetSavedCredentials: boolean | undefined,
  option: unknown,
) {
  const { rootStore, loginModal } = user;
  const { platformUtil } = rootStore;
  while (user.isAuthInProgress) await Promise.allSettled(user.authRuns);

  if (error) rootStore.showError(error);
  await handle(platformUtil.clearLocalStorage(keysOfGuest));
  if (!(await user.signOutUsingAzureB2C(option))) return;
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) return;

  loginModal.disableAutoLogin = true;
  loginModal.socialProfile = null;
  loginModal.promptBiometricAuth = false;
  if (forgetSavedCredentials || !user.hasEnrolledBiometrics) {
    await handle(platformUtil.deleteFromSecureStore(savedCredentialsKey));
  }
  // A reload that is under way may have taken over the session of the guest.
  await when(() => !rootStore.reloadInProgress);
  await handle(rootStore.reloadApp({ disableAutoLogin: true }));
}
