import { beforeEach, expect, it } from "vitest";
import ApiServices from "vornix/api/api-services";
import { openShop, soon, type TestApp } from "vornix/features/checkout/testing/checkout-guest";

// In the sandbox, Ana has past orders and saved cards. Leo has neither.
let app: TestApp;
const user = () => app.root.user;
const shown = () => [
  app.root.menuList?.orderHistoryModel.userProfileOrders.length,
  app.root.payment?.creditCards.length,
  app.root.payment?.giftCards.length,
];

async function signIn(login: string) {
  app.mockSignIn(login);
  await user().doLogin();
}

async function expire() {
  app.phone.identity.hasExpired = true;
  await ApiServices.User.logout();
}

/** Presses the dialog's button, which closes it first. */
function readDialog() {
  const { appMessages } = app.root;
  appMessages.showErrorDialog = false;
  appMessages.dialogOptions?.okBtnOnClick?.();
}

beforeEach(async () => {
  app = await openShop();
  await signIn("ana@example.com");
  await soon(() => expect(shown()).toEqual([2, 2, 1]));
  await user().saveCredentials("ana@example.com", "secret");
});

it.each([
  ["the phone doesn't recognise the guest", () => user().forgetGuest()],
  [
    "the sign-in has expired",
    async () => {
      await expire();
      await user().refreshSessionDetails();
      expect(app.root.appMessages.title).toBe("Session Expired");
      readDialog();
    },
  ],
  [
    "the guest cancels the renewed sign-in",
    async () => {
      await expire();
      app.phone.identity.signInPage = async () => {
        throw new Error("User cancelled");
      };
      await user().ensureAuth();
      await soon(() => expect(app.root.appMessages.title).toBe("Session Expired"));
      readDialog();
    },
  ],
])("if %s, the guest's data is deleted, except for the saved credentials", async (_, end) => {
  await end();
  await soon(() => expect([user().userProfile, user().isLoggedIn]).toEqual([null, false]));
  await soon(() => expect(app.root.reloadInProgress).toBe(false));
  expect(app.phone.texts.local.has("PROFILE_ORDER_HISTORY")).toBe(false);
  expect(app.phone.texts.secure.has("APP_CRDS")).toBe(true);
  expect(shown()).toEqual([0, 0, 0]);
});

it("signing in again at once keeps the stores and the account's data", async () => {
  await expire();
  app.mockSignIn("ana@example.com");
  const former = app.root.menuList;
  expect(await user().ensureAuth()).not.toBe("");
  await user().updateSession();
  expect([app.root.menuList === former, app.root.appMessages.showErrorDialog]).toEqual([
    true,
    false,
  ]);
  expect(shown()).toEqual([2, 2, 1]);
});

it("after an expired sign-in, another account sees none of the first one's data", async () => {
  const { local } = app.phone.texts;
  const orders = local.get("PROFILE_ORDER_HISTORY") ?? "";
  await expire();
  app.mockSignIn("leo@example.com");
  const former = app.root.menuList;
  expect(await user().ensureAuth()).toBe("");
  await soon(() => expect(app.root.menuList).not.toBe(former));
  // Simulates an app that was closed before it had deleted the stored orders.
  local.set("PROFILE_ORDER_HISTORY", orders);
  await user().trySilentLogin();
  await soon(() => expect(app.root.reloadInProgress).toBe(false));
  expect([user().userProfile?.firstName, ...shown()]).toEqual(["Leo", 0, 0, 0]);
  await app.root.menuList?._processUserProfile(true);
  expect([orders.includes("ana@example.com"), shown()[0]]).toEqual([true, 0]);
});

it("stored past orders contain no full card number", async () => {
  const orders = await app.root.menuList?._getOrderHistory();
  expect(orders).toHaveLength(2);
  const { local } = app.phone.texts;
  await soon(() => expect(local.get("ORDER_HISTORY")).toContain('"paymentCardToken":"1111"'));
  expect(local.get("ORDER_HISTORY")).not.toContain("4444333322221111");
});
