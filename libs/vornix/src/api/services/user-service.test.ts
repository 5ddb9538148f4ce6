import { afterEach, expect, it } from "vitest";
import { createSandbox } from "../../../../../sandbox/sandbox";
import { createInstance } from "../api-services";
import type { EndpointKey } from "../endpoints";
import { UIError } from "../errors/ui-error";

const sandbox = createSandbox();
const api = createInstance();
sandbox.connect().attach(api);
const { User } = api;

afterEach(() => {
  sandbox.faults.clear();
  sandbox.calls.clear();
});

const respond = (endpoint: EndpointKey, body: unknown, status = 200) =>
  sandbox.faults.add({ effect: "refused", endpoint, status, body });

it("records when the session was last loaded, but not a failure", async () => {
  respond("INIT_DETAILS", {}, 500);
  await expect(User.getSessionDetails({})).rejects.toBeInstanceOf(UIError);
  expect(User.lastSessionDetailTimeStamp).toBe(0);
  sandbox.faults.clear();
  respond("INIT_DETAILS", { response: { asapEnabled: true } });
  expect(await User.getSessionDetails({})).toMatchObject({ asapEnabled: true });
  expect(User.lastSessionDetailTimeStamp).toBeGreaterThan(0);
});

it("parses responses that the group's own pages have fetched", () => {
  const { User } = createInstance();
  expect(User._processInitDetails({ data: { response: undefined } })).toMatchObject({
    orderContext: { orderTypeValue: 0, showCalories: true },
  });
  expect(User.lastSessionDetailTimeStamp).toBeGreaterThan(0);
  const profile = User.processProfileResponse({ data: { response: { userId: 7 } as never } });
  expect(profile).toMatchObject({ userId: "7", socialLinkInfo: null });
  expect(User._processProfileOrders({ data: { response: undefined } }).orderSummary).toEqual([]);
});

it("sets the flags in the sign-in's path by the kind of identity", async () => {
  const path = (upgrade: boolean, common: boolean) =>
    `/web-api/profile/login?upgradeCommonCert=${upgrade}&commonCert=${common}`;
  respond("LOGIN", { successResponse: {} });
  const flags = () => {
    const { upgradeCommonCert, commonCert } = sandbox.calls.to("LOGIN").at(-1)?.query ?? {};
    return { upgradeCommonCert, commonCert };
  };
  api.Config.overrideEndpoint("LOGIN", path(false, true));
  await User.login("ann@example.com", "s3cret");
  expect(flags()).toEqual({ upgradeCommonCert: "true", commonCert: "false" });
  api.Config.overrideEndpoint("LOGIN", path(true, false));
  await User.socialLogin("fb1", "ann@example.com");
  expect(flags()).toEqual({ upgradeCommonCert: "false", commonCert: "true" });
});

it("returns the profile of a new account", async () => {
  respond("SIGNUP", { successResponse: {} });
  respond("PROFILE", { response: { firstName: "Ann" } });
  expect(await User.signUpAndGetUserProfile({} as never)).toMatchObject({ firstName: "Ann" });
});

it("changes a favourite before it loads the list", async () => {
  const change = { jwtToken: "t", restaurantNum: 1021, favouriteLocationAction: "add" } as const;
  respond("PROFILE_FAVORITE_LOCATIONS", { favoriteRestaurants: [{ restaurantNumber: 1021 }] });
  respond("ADD_RESTAURANT_TO_FAVORITES", {});
  expect(await User.updateFavoriteLocation(change)).toHaveLength(1);
  expect(sandbox.calls.all.map(({ method }) => method)).toEqual(["POST", "GET"]);

  sandbox.faults.clear();
  respond("ADD_RESTAURANT_TO_FAVORITES", { errors: [{ errorCode: "FAV1", errorMessage: "Full" }] });
  const refused = User.updateFavoriteLocation(change);
  await expect(refused).rejects.toBeInstanceOf(UIError);
  await expect(refused).rejects.toMatchObject({ errors: [{ code: "FAV1", message: "Full" }] });
});

it("loads past orders, or an empty list", async () => {
  const order = {
    restaurantAddres: { address: { street1: "1 Main St", countryCode: "US" } },
    paymentGroup: [{ amount: 20.1, tipAmount: 3.2, walletType: "APPLEPAY" }],
  };
  respond("ORDER_HISTORY_API", { orderHistory: { orderSummary: [{ order }] } });
  expect(await User.getOrderHistory()).toMatchObject([
    {
      order: {
        restaurantAddress: { address1: "1 Main St", address2: null, countyCode: "US" },
        paymentDetails: [{ amount: 23.3, walletType: "APPLEPAY" }],
      },
    },
  ]);
  sandbox.faults.clear();
  respond("ORDER_HISTORY_API", {}, 500);
  expect(await User.getOrderHistory()).toEqual([]);

  respond("USER_PROFILE_ORDERS", {});
  expect(await User.getProfileOrders("t")).toEqual({ totalordercount: 0, orderSummary: [] });
  sandbox.faults.clear();
  respond("USER_PROFILE_ORDERS", { statusCode: 500 });
  await expect(User.getProfileOrders("t")).rejects.toMatchObject({
    errors: [{ message: "Unable to load order history" }],
  });
});

it("converts a social network's profile", async () => {
  respond("FACEBOOK_USER_INFO_API", { id: "1", name: "Ann Lee", picture: { data: { url: "p" } } });
  expect(await User.getFacebookUserInfo("t")).toMatchObject({
    type: "facebook",
    firstName: "Ann",
    lastName: "Lee",
    picture: { url: "p" },
  });
});

it("decrypts an earlier version's data if there is a key", async () => {
  expect(await User.decryptLegacyEncryptedData("x")).toBeNull();
  api.Config.setMessageEncryptionOpts({ RSAPublicKey: "", PEM: "", privateKey: "key" });
  api.Config.setMessageEncryptionUtil({
    decryptPayload: async (text, key) => {
      if (text === "torn") throw new Error("bad padding");
      return `${text} by ${key}`;
    },
  });
  expect(await User.decryptLegacyEncryptedData("x")).toBe("x by key");
  await expect(User.decryptLegacyEncryptedData("torn")).rejects.toMatch(/^unable to decryptError/);
});
