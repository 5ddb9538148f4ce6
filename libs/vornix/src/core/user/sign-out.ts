import { when } from "mobx";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { forgetAccountInForms } from "../persistence/account-forms";
import { keysForgottenAt, storageKeys } from "../persistence/storage-keys";
import { signOutOfProvider } from "./identity-sign-in";
import type { User } from "./user";

/** Signs the guest out and starts the app anew. */
export async function signOut(
  user: User,
  error: Error | null | undefined,
  forgetSavedCredentials: boolean | undefined,
  option: unknown,
) {
  const { rootStore, loginModal } = user;
  const { platformUtil } = rootStore;
  await endOfSignIns(user);

  if (error) rootStore.showError(error);
  await forgetAccount(user);
  if (!(await signOutOfProvider(user, option))) return;
  // No web page may go on showing what belongs to the guest.
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) return platformUtil.navReload();

  loginModal.disableAutoLogin = true;
  if (forgetSavedCredentials || !user.hasEnrolledBiometrics) {
    await handle(platformUtil.deleteFromSecureStore(storageKeys.APP_CRDS));
  }
  await startAnew(user, { disableAutoLogin: true });
}

/**
 * For a guest whose sign-in has run out, or whom the phone doesn't recognise: somebody else may
 * have it now. The saved credentials stay, since only the guest can use them.
 */
export async function forgetGuest(user: User) {
  await endOfSignIns(user);
  const isKnownToStores = user.isLoggedIn || user.userProfile !== null;
  await forgetAccount(user);
  await handle(user.rootStore.platformUtil.signOutUser());
  user.isForgotten = isKnownToStores;
  if (isKnownToStores) await startAnew(user);
  else user.loginModal.promptBiometricAuth = false;
}

/** Another guest has signed in where one was known: nothing of the former may show. */
export async function changeGuest(user: User) {
  await endOfSignIns(user);
  await forgetAccount(user);
  await startAnew(user);
}

/** A sign-in that still runs would bring the guest back. */
async function endOfSignIns(user: User) {
  while (user.isAuthInProgress) await Promise.allSettled(user.authRuns);
}

/** Removes what the phone keeps of the account. */
export async function forgetAccount({ rootStore: { platformUtil } }: User) {
  const keys = keysForgottenAt("sign-out");
  await handle(platformUtil.clearLocalStorage(keys));
  await handle(platformUtil.clearSessionStorage(keys));
  await handle(forgetAccountInForms(platformUtil));
}

/** Makes all stores anew: none knows the guest any more. */
async function startAnew(user: User, options?: { disableAutoLogin: boolean }) {
  const { rootStore, loginModal } = user;
  loginModal.socialProfile = null;
  loginModal.promptBiometricAuth = false;
  // A reload that is under way may have taken over the session of the guest.
  await when(() => !rootStore.reloadInProgress);
  await handle(rootStore.reloadApp(options));
}
