import { reaction } from "mobx";
import { beforeEach, expect, it, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { showIfOutcomeUnknown } from "../messages/show-if-outcome-unknown";
import { openTestApp } from "../testing/test-app";

let app: ReturnType<typeof openTestApp>;
let recognises: boolean;
const user = () => app.root.user;
const dialog = () => {
  const { showErrorDialog, title, subTitles } = app.root.appMessages;
  return showErrorDialog ? [title, ...(subTitles ?? [])] : null;
};

beforeEach(async () => {
  recognises = true;
  app = openTestApp({ platform: { isBiometricsEnabled: async () => recognises } });
  app.mockSignIn("ana@example.com");
  await app.root.init();
});

it("a guest signs in, is remembered after a restart, and is forgotten after signing out", async () => {
  expect([user().isLoggedIn, user().userProfile]).toEqual([false, null]);

  await user().doLogin();
  expect(user().isLoggedIn).toBe(true);
  expect(user().userProfile?.firstName).toBe("Ana");
  expect(user().favoriteLocations).toHaveLength(2);
  expect(user().analyticsModel.isLoggedIn).toBe(true);

  await app.restart();
  await user().trySilentLogin();
  expect([user().isAuthenticated, user().userProfile?.firstName]).toEqual([true, "Ana"]);

  await user().logout();
  expect([user().isLoggedIn, user().userProfile]).toEqual([false, null]);
  expect(app.phone.texts.local.get("USER_PROFILE")).toBeUndefined();
  expect(user().loginModal.disableAutoLogin).toBe(true);
  expect(dialog()).toBeNull();

  await app.restart();
  await user().trySilentLogin();
  expect(user().isLoggedIn).toBe(false);
});

it("the start and a sign-in work even if no stored value can be read", async () => {
  for (const key of ["LOGIN_INFO", "USER_PROFILE"]) app.phone.texts.local.set(key, "{broken");
  for (const key of ["APP_CRDS", "LOGIN_FAILURE_ATTEMPTS"]) app.phone.texts.secure.set(key, "[{}]");
  await app.restart();
  expect([user().savedCreds, await user().canPerformLogin()]).toEqual([null, true]);
  app.mockSignIn("ana@example.com");
  await user().doLogin();
  expect((await user().getCurrentUserProfile(true))?.firstName).toBe("Ana");
});

async function signIn() {
  app.mockSignIn("ana@example.com");
  await user().doLogin();
  expect(user().isLoggedIn).toBe(true);
}
async function comeBackLater() {
  const before = user();
  const now = vi.spyOn(Date, "now");
  await app.root.onStateChange("background");
  now.mockReturnValue(Date.now() + 16 * 60_000);
  const start = app.root.onStateChange("active");
  expect([app.root.reloadInProgress, app.root.initInProgress]).toEqual([true, true]);
  await start;
  now.mockRestore();
  expect(user()).not.toBe(before);
}
const sentBy = (account: string, isRefused?: true) =>
  JSON.stringify([{ orderId: "o1", account, sentAt: Date.now(), isRefused }]);

it.each([
  ["recognises them", true, "", true],
  ["doesn't", false, "", false],
  ["doesn't, but they await an order", false, sentBy("ana@example.com"), true],
  ["doesn't, and their order was refused", false, sentBy("ana@example.com", true), false],
  ["doesn't, and another guest awaits an order", false, sentBy("leo@example.com"), false],
])("a restart signs the guest in or out: the phone %s", async (_, can, sent, isSignedIn) => {
  recognises = can;
  const { local } = app.phone.texts;
  if (sent) local.set("SENT_ORDERS", sent);
  for (const startAnew of [() => app.restart(), comeBackLater]) {
    await signIn();
    await startAnew();
    expect([user().isLoggedIn, local.has("USER_PROFILE")]).toEqual([isSignedIn, isSignedIn]);
  }
  // `reloadApp()` itself keeps the guest signed in.
  await signIn();
  await app.root.reloadApp();
  expect(user().isLoggedIn).toBe(true);
});

it("an expired session shows a dialog until it is read, and the guest can sign in again", async () => {
  await user().doLogin();
  app.phone.identity.hasExpired = true;
  await ApiServices.User.logout();
  await user().refreshSessionDetails();
  expect(dialog()?.[0]).toBe("Session Expired");

  const { appMessages } = app.root;
  showIfOutcomeUnknown(appMessages, new UnknownOutcome());
  appMessages.showError("No menu");
  for (const title of ["No menu", "Not Confirmed Yet", "Session Expired"]) {
    await vi.waitFor(() => expect(dialog()?.[0]).toBe(title));
    appMessages.showErrorDialog = false;
    appMessages.dialogOptions?.okBtnOnClick?.();
  }
  await vi.waitFor(() => expect([user().isLoggedIn, user().userProfile]).toEqual([false, null]));
  await user().doLogin();
  expect(user().isLoggedIn).toBe(true);
});

it("a refused call shows a dialog if the guest has signed out elsewhere", async () => {
  await user().doLogin();
  app.sandbox.world.tokens.clear();
  app.sandbox.world.sessions.clear();
  await user().getCurrentUserProfile();
  await vi.waitFor(() => expect(dialog()?.[0]).toBe("Session Expired"));
});

it("a guest stays signed in if renewing the token fails once", async () => {
  await user().doLogin();
  vi.spyOn(app.phone.platform, "trySilentAuthentication").mockRejectedValueOnce(
    new Error("offline"),
  );
  await user().updateSession();
  expect([user().isLoggedIn, dialog()]).toEqual([true, null]);
});

it("signing out waits for a running sign-in, and happens once", async () => {
  app.sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "PROFILE" });
  const reloads = vi.spyOn(app.root, "reloadApp");
  void user().doLogin();
  await Promise.all([user().logout(), user().logout()]);
  expect(reloads).toHaveBeenCalledTimes(1);
  expect(app.phone.texts.local.get("USER_PROFILE")).toBeUndefined();
  expect(await app.phone.platform.trySilentAuthentication()).toBeNull();
  expect(user().isLoggedIn).toBe(false);
});

it("the known profile stays if its refresh fails", async () => {
  await user().doLogin();
  app.sandbox.faults.add({ effect: "refused", endpoint: "PROFILE", status: 500, times: 1 });
  await user().refreshCurrentUserProfile();
  expect(user().userProfile?.firstName).toBe("Ana");
});

it("signing out while the profile loads leaves nothing of it on the phone", async () => {
  await user().doLogin();
  app.sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "PROFILE", times: 1 });
  const late = user().fetchAndUpdateUserProfile();
  await user().logout();
  await late;
  expect(app.phone.texts.local.get("USER_PROFILE")).toBeUndefined();
});

it("signing out during a reload is final", async () => {
  const loading = () => new Promise((loaded) => setTimeout(loaded, 50));
  const setupReactions = () => {};
  const restaurant = () => ({ setupReactions, init: loading, reset: loading, dispose: loading });
  app = openTestApp({ factories: { restaurant } as never });
  app.mockSignIn("ana@example.com");
  await app.root.init();
  await user().doLogin();
  void app.root.reloadApp();
  await vi.waitFor(() => expect(user().isLoggedIn).toBe(true));
  await user().logout();
  expect([user().isLoggedIn, user().sessionDetails?.profile?.transient]).toEqual([false, true]);
});

it("a failed sign-out shows a dialog and keeps the guest signed in", async () => {
  await user().doLogin();
  app.phone.platform.signOutUser = async () => {
    throw new Error("Cache locked");
  };
  await user().logout();
  expect(dialog()).toEqual(["Logout Error!", "Cache locked"]);
  expect(user().isLoggedIn).toBe(true);
});

it("forms are still saved after the start runs again", async () => {
  await app.root.init();
  user().userProfileModel.setSuiteSynced("true");
  user().loginModal.userSelectedProfilePicture = { url: "me.png" };
  await app.restart();
  expect(user().userProfileModel.isSuiteSynced).toBe("true");
  expect(user().loginModal.userSelectedProfilePicture).toEqual({ url: "me.png" });
});

it.each([
  ["User cancelled", null],
  ["Server unreachable", ["Authentication Failed!", "Server unreachable"]],
])("a sign-in page that ends with '%s' leaves the guest signed out", async (message, shown) => {
  app.phone.identity.signInPage = async () => {
    throw new Error(message);
  };
  await user().doLogin();
  expect([user().isAuthenticated, user().isAuthInProgress]).toEqual([false, false]);
  expect(dialog()).toEqual(shown);
});

it.each(["APP_INIT", "INIT_DETAILS"] as const)(
  "the start waits if the connection is lost at %s, and continues after RETRY",
  async (endpoint) => {
    app = openTestApp();
    const stop = app.sandbox.faults.add({ effect: "unreachable", endpoint });
    const start = app.root.init();
    await vi.waitFor(() => expect(app.root.network.networkFailed).toBe(true));
    expect(app.root.common.appAttributes).toBeUndefined();
    stop();
    app.root.network.flush();
    await start;
    expect(app.root.common.appAttributes).toBeDefined();
    expect(user().sessionDetails?.profile?.transient).toBe(true);
  },
);

it("a sign-in waits for RETRY at each of its steps", async () => {
  for (const endpoint of ["PROFILE_FAVORITE_LOCATIONS", "PROFILE", "INIT_DETAILS"] as const) {
    app.sandbox.faults.add({ effect: "unreachable", endpoint, times: 1 });
  }
  const failures: boolean[] = [];
  const stop = reaction(
    () => app.root.network.networkFailed,
    (failed) => failed && failures.push(failed) && setTimeout(() => app.root.network.flush()),
  );
  await user().doLogin();
  stop();
  expect(failures).toHaveLength(3);
  expect([user().isLoggedIn, user().userProfile?.firstName]).toEqual([true, "Ana"]);
});
