import { runInAction } from "mobx";
import { UIError } from "vornix/api/errors/ui-error";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { readableText } from "./attempt";
import type { User } from "./user";

/** Returns the guest's token, or null. Never opens the sign-in page. */
export async function silentToken({ rootStore }: User) {
  const [, token] = await handle(rootStore.platformUtil.trySilentAuthentication());
  return token ?? null;
}

/**
 * Returns the guest's token, or null if nobody is signed in. If the token can't be renewed, opens the
 * sign-in page. Returns an empty token if the same guest doesn't sign in again.
 */
export async function tokenOrSignIn(user: User) {
  const { platformUtil } = user.rootStore;
  const [failure, token] = await handle(platformUtil.trySilentAuthentication());
  if (!failure) return token;
  const guest = user.userProfile?.userId;
  await signIn(user);
  const isSameGuest = !guest || guest === user.userProfile?.userId;
  if (!isSameGuest) return "";
  const renewed = await silentToken(user);
  // The guest may be signed out now, so the session is loaded again.
  if (!renewed) void ignoreFailure(user.refreshSessionDetails());
  return renewed ?? "";
}

/** Opens the identity provider's sign-in page, then loads the guest. */
export async function signIn(user: User, createAccount = false) {
  if (user.isAuthInProgress) return;
  const [failure] = await handle(track(user, () => signInOnPage(user, createAccount)));
  if (!failure) return;
  user.isAuthenticated = false;
  reportFault(user, "Authentication failed", failure);
  const text = readableText(failure);
  Logger.log(`Error in signInUsingAzureB2C : ${text}`);
  // Shows no dialog if the guest has only closed the sign-in page, or if the text is merely the name
  // of an error. Those of the identity provider's client start with "Aa.".
  if (text.includes("cancelled") || text.includes("Aa.")) return;
  showFailure(user, "Authentication Failed!", text);
}

async function signInOnPage(user: User, createAccount: boolean) {
  const { userProfileModel, rootStore } = user;
  const response = await rootStore.platformUtil.authenticateUser(createAccount);
  userProfileModel.showPreferredLocationSelectionAfterCreateAccount = response.isNewUser;
  userProfileModel.isSocialFlow = response.isSocialFlow;
  await loadGuest(user, response.accessToken);
}

/** Signs in the remembered guest without opening the sign-in page. */
export async function signInSilently(user: User) {
  const [failure] = await handle(
    track(user, async () => {
      const token = await user.rootStore.platformUtil.trySilentAuthentication();
      if (token) await loadGuest(user, token);
    }),
  );
  if (!failure) return;
  user.isAuthenticated = false;
  Logger.log(`Error in silentSignInUsingAzureB2C : ${readableText(failure)}`);
}

/** Sets the profile only after the session has loaded, because `isLoggedIn` needs the session. */
async function loadGuest(user: User, token: string) {
  const profile = await user.getCurrentUserProfile(false, token);
  await user.refreshSessionDetails();
  user.userProfile = profile;
  user.isAuthenticated = true;
}

/** Signs out at the identity provider. Returns whether this succeeded. */
export async function signOutOfProvider(user: User, option: unknown) {
  if (user.isAuthInProgress) return false;
  const { platformUtil } = user.rootStore;
  platformUtil.dispatchEvent("AnalyticsEvent", "my account|logout", {});
  const [failure] = await handle(track(user, () => platformUtil.signOutUser(option)));
  if (!failure) return true;
  reportFault(user, "my account|logout failed", failure);
  const text = readableText(failure);
  Logger.log(`Error in signOutUsingAzureB2C : ${text}`);
  showFailure(user, "Logout Error!", text);
  return false;
}

/** Registers a sign-in or sign-out while it runs, so that other code can wait for it. */
async function track(user: User, work: () => Promise<void>) {
  const run = work();
  runInAction(() => user.authRuns.add(run));
  try {
    await run;
  } finally {
    runInAction(() => user.authRuns.delete(run));
  }
}

function reportFault({ rootStore }: User, name: string, failure: unknown) {
  if (!(failure instanceof UIError)) return;
  const { code: faultCode, message: faultDescription } = failure.errors?.[0] ?? {};
  rootStore.platformUtil.dispatchEvent("AnalyticsEvent", name, { faultCode, faultDescription });
}

const showFailure = ({ rootStore }: User, title: string, text: string) =>
  rootStore.appMessages.showError(title, text, null, { undismissible: false, okBtnText: "OK" });
