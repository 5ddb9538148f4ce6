import { when } from "mobx";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { PlatformType } from "vornix/foundation/platform-type";
import { forgetAccountInForms } from "../persistence/account-forms";
import { keysForgottenAt, storageKeys } from "../persistence/storage-keys";
import { signOutOfProvider } from "./identity-sign-in";
import type { User } from "./user";

/** Signs the guest out and reloads the app or the page. */
export async function signOut(
  user: User,
  error: Error | null | undefined,
  forgetSavedCredentials: boolean | undefined,
  option: unknown,
) {
  const { rootStore, loginModal } = user;
  const { platformUtil } = rootStore;
  await waitForSignIns(user);

  if (error) rootStore.showError(error);
  await forgetAccount(user);
  if (!(await signOutOfProvider(user, option))) return;
  // Reloads the page, so that it doesn't show the guest's data any more.
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) return platformUtil.navReload();

  loginModal.disableAutoLogin = true;
  if (forgetSavedCredentials || !user.hasEnrolledBiometrics) {
    await ignoreFailure(platformUtil.deleteFromSecureStore(storageKeys.APP_CRDS));
  }
  await recreateStores(user, { disableAutoLogin: true });
}

/**
 * Signs the guest out after an expired session, or if the phone doesn't recognise the guest. The
 * saved credentials stay for the next sign-in.
 */
export async function forgetGuest(user: User) {
  await waitForSignIns(user);
  const isKnownToStores = user.isLoggedIn || user.userProfile !== null;
  await forgetAccount(user);
  await ignoreFailure(user.rootStore.platformUtil.signOutUser());
  user.isForgotten = isKnownToStores;
  if (isKnownToStores) await recreateStores(user);
  else user.loginModal.promptBiometricAuth = false;
}

/** Called if another guest has signed in. Removes the previous guest's data. */
export async function changeGuest(user: User) {
  await waitForSignIns(user);
  await forgetAccount(user);
  await recreateStores(user);
}

/** Waits for running sign-ins, which would sign the guest in again. */
async function waitForSignIns(user: User) {
  while (user.isAuthInProgress) await Promise.allSettled(user.authRuns);
}

/** Deletes the account's data from storage. */
export async function forgetAccount({ rootStore: { platformUtil } }: User) {
  const keys = keysForgottenAt("sign-out");
  await ignoreFailure(platformUtil.clearLocalStorage(keys));
  await ignoreFailure(platformUtil.clearSessionStorage(keys));
  await ignoreFailure(forgetAccountInForms(platformUtil));
}

/** Reloads the stores, which then have no data of the previous guest. */
async function recreateStores(user: User, options?: { disableAutoLogin: boolean }) {
  const { rootStore, loginModal } = user;
  loginModal.socialProfile = null;
  loginModal.promptBiometricAuth = false;
  // Waits for a running reload, which may have read the guest's session already.
  await when(() => !rootStore.reloadInProgress);
  await ignoreFailure(rootStore.reloadApp(options));
}
