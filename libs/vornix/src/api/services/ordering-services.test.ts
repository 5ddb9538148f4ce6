import { AxiosError } from "axios";
import { afterEach, describe, expect, it, vi } from "vitest";
import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { createSandbox } from "../../../../../sandbox/sandbox";
import { createInstance } from "../api-services";
import { defaultClient } from "../default-client";
import type { EndpointKey } from "../endpoints";
import { UIError } from "../errors/ui-error";
import type { RestaurantRecord } from "../types/restaurant-types";

const sandbox = createSandbox();
const api = createInstance();
sandbox.connect().attach(api, defaultClient);
defaultClient.setMaxRPS(1000);

afterEach(() => {
  sandbox.faults.clear();
  sandbox.calls.clear();
});

const respond = (endpoint: EndpointKey, body: unknown, status = 200, times?: number) =>
  sandbox.faults.add({ effect: "refused", endpoint, status, body, times });

describe("an invalid response", () => {
  it.each(["page", "half", "empty"] as const)(
    "rejects without a message for the guest: %s",
    async (as) => {
      sandbox.faults.add({ effect: "broken", as });
      const asked = [
        api.Common.getAppAttributes(),
        api.User.getSessionDetails({}),
        api.Restaurant.searchRestaurants(),
        api.Reservation.getReservationRestaurants(),
        api.LiveMusic.getLiveMusicRestuarants(),
      ];
      for (const outcome of await Promise.allSettled(asked)) {
        expect(outcome).toMatchObject({ status: "rejected", reason: expect.any(UIError) });
        expect(outcome).toMatchObject({ reason: { errors: [{ message: "" }] } });
      }
    },
  );

  it("is logged only in development, with its cause and without secrets", async () => {
    const log = vi.fn();
    Logger.setWriter(log);
    const settings = getEnvProps();
    respond("INIT_DETAILS", "");
    for (const NODE_ENV of ["production", "development"]) {
      replaceEnvProps({ NODE_ENV });
      await expect(api.User.getSessionDetails({ jwtToken: "t0ken" })).rejects.toBeInstanceOf(
        UIError,
      );
    }
    replaceEnvProps(settings);
    Logger.setWriter(() => {});
    expect(log.mock.calls).toEqual([[expect.stringMatching(/^GET .* 200 .*TypeError/)]]);
    expect(log.mock.calls[0][0]).not.toContain("t0ken");
  });

  it("doesn't reject if only the status matters", async () => {
    respond("INITIATE_CHECKOUT", "OK");
    await api.Cart.initiateCheckout({ orderId: "o1" });
    respond("LOGOUT", true);
    await api.User.logout();
    respond("RESOURCE_BUNDLE", "");
    expect(await api.Common.getResourceBundles()).toBeNull();
    respond("SUBMIT_ORDER", "OK");
    await expect(api.Cart.submitOrder({})).rejects.toBeInstanceOf(UIError);
    respond("APP_INIT", { indicatorsMasterList: [] });
    await expect(api.Common.getAppAttributes()).rejects.toBeInstanceOf(UIError);
  });

  it("keeps the dialog's own message", () => {
    const { handleUIErrorAndOverride } = api.Common;
    const texts = { title: "Oops!", message: "No menu" };
    expect(handleUIErrorAndOverride(new UIError(new Error("")), { ...texts })).toEqual({
      title: "Unexpected Error",
      message: "No menu",
    });
    expect(handleUIErrorAndOverride(new Error("Offline"), { ...texts }).message).toBe("Offline");
    expect(handleUIErrorAndOverride(new Error("Offline"), { ...texts }, true)).toEqual(texts);
    const failure = new AxiosError("Request failed with status code 503");
    expect(handleUIErrorAndOverride(failure, { ...texts })).toEqual(texts);
  });
});

it("returns the fault of a gift card order, or the app's own text for it", async () => {
  respond("GC_SUBMIT_ORDER", {}, 200, 1);
  const order = () => api.Cart.giftCardSubmitOrder("o1", { payments: [] }).catch((error) => error);
  expect(api.Cart.getFaultCodes(await order())).toEqual(["SubmitOrderFail"]);

  const fault = { faultCode: "sessionExpired", faultDescription: "Expired" };
  respond("GC_SUBMIT_ORDER", { errorResponse: { fault } });
  const failure = await order();
  const describe = api.Common.checkAndGetErrorDescription.bind(api.Common);
  expect(describe(failure)).toEqual(new Error("Expired"));
  const override = { faultCode: "sessionExpired", faultCodeDescriptionOverride: "Start again" };
  expect(describe(failure, override)).toEqual(new Error("Start again"));
  expect(describe(new Error("lost"))).toBeNull();
});

it("reads a placed order's payments, and ignores an instruction of null", async () => {
  const order = {
    specialInstruction: { instructionText: "null" },
    paymentGroup: [
      { amount: 20, tipAmount: 3, paygrpTipAmount: 1 },
      { amount: 20, tipAmount: 3 },
    ],
  };
  respond("CART_ORDER_DETAILS", { response: { order } }, 200, 1);
  expect(await api.Confirmation.getLastOrder("o1")).toMatchObject({
    order: {
      specialInstruction: { instructionText: null },
      paymentDetails: [{ amount: 24 }, { amount: 23 }],
    },
  });
  respond("CART_ORDER_DETAILS", {});
  expect(await api.Confirmation.getLastOrder("o1")).toBeNull();
});

it("resolves with the refusal of a new account", async () => {
  respond("UPDATE_PROFILE_INFO", { login: "ann" }, 400);
  expect(await api.Confirmation.createAccount({})).toEqual({
    success: false,
    data: { login: "ann" },
  });
});

it("loads one brand's beers from an outside service, and shows a message if this fails", async () => {
  const firstCategory = async () =>
    (await api.Menu.getMenu({ restaurantNum: 1001 })).subCategories[0];
  const categories = [{ id: "c1", slug: "beer", displayName: "Beers", products: [] }];
  respond("CATEGORY_MENU_ITEMS", { categories });
  expect(await firstCategory()).toMatchObject({ slug: "beers", isSarvanMenuCategory: false });

  api.Config.setConceptCode("MQ");
  respond("GET_BEER_MENU_WIDGET", { resourceBundleData: {} }, 200, 1);
  expect(await firstCategory()).toMatchObject({ slug: "beers" });
  respond("GET_BEER_MENU_WIDGET", { resourceBundleData: { 1001: "id=7" } }, 200, 1);
  expect(await firstCategory()).toMatchObject({ slug: "beer", isSarvanMenuCategory: true });
  expect(sandbox.calls.all.at(-1)?.query).toEqual({ id: "7" });
  respond("GET_BEER_MENU_WIDGET", {}, 500);
  expect(await firstCategory()).toMatchObject({ slug: "beermenu", menu: [] });
});

describe("distances", () => {
  const origin = { latitude: 45, longitude: -122 };
  const restaurants = Array.from({ length: 50 }, (_, index): RestaurantRecord => {
    const coordinates = { latitude: 45, longitude: -123 - index };
    return {
      restaurantNumber: index,
      restaurantName: "",
      contactDetail: { address: { coordinates } },
    };
  });
  const distances = () => api.Restaurant.fetchDistancesAndDurations(origin, restaurants);

  it("are requested for 24 restaurants at a time, and a failed request loses only its own", async () => {
    respond("MAPBOX_DISTANCE_AND_DURATION", {}, 500, 1);
    respond("MAPBOX_DISTANCE_AND_DURATION", { distances: [[0, 1609]], durations: [[0, 60]] });
    const map = await distances();
    expect(Object.keys(map)).toHaveLength(26);
    expect(map[24]).toEqual({ distance: expect.closeTo(1, 2), duration: 1 });
    const points = sandbox.calls.all.map(({ path }) => decodeURIComponent(path).split(";").length);
    expect(points).toEqual([25, 25, 3]);
  });

  it("are estimated if the map service fails", async () => {
    respond("MAPBOX_DISTANCE_AND_DURATION", {}, 500);
    expect(await distances()).toEqual(
      api.Restaurant.getLocalDistanceAndDurations(origin, restaurants),
    );
  });
});

describe("place suggestions", () => {
  const suggest = (...rest: [string, boolean, boolean, object?, boolean?, boolean?]) =>
    api.Location.getMapboxPlaceSuggestions("", "Salem", ...rest);

  it.each<[Parameters<typeof suggest>, object]>([
    [["DZ", false, false], { country: "us", types: "place,postcode,address,region" }],
    [["PQ", false, true], { country: "us,ca", types: "address" }],
    [["DZ", true, false, { lat: 45, lng: -122 }], { country: "us,ca", proximity: "-122,45" }],
    [
      ["PQ", true, false, { lat: 0, lng: -122 }, true, true],
      { country: "us", types: "place,postcode,address,neighborhood,locality" },
    ],
  ])("are narrowed by %j", async (filters, query) => {
    await suggest(...filters);
    expect(sandbox.calls.all[0].query).toMatchObject(query);
    expect("proximity" in sandbox.calls.all[0].query).toBe("proximity" in query);
  });

  it("are an empty list if there are none or the call fails, but a search by text rejects", async () => {
    respond("MAPBOX_SEARCH_AUTOCOMPLETE", { features: [] }, 200, 1);
    expect(await suggest("PQ", true, true)).toEqual([]);
    respond("MAPBOX_SEARCH_AUTOCOMPLETE", {}, 500);
    expect(await suggest("PQ", true, true)).toEqual([]);
    const { Location } = api;
    await expect(Location.getMapboxPlaceSuggestionsUsingText("", "Salem")).rejects.toThrow("500");
    await expect(Location.getMapboxPlaceSuggestionsUsingText("", "")).rejects.toThrow("Mandatory");
  });
});
