import { beforeEach, describe, expect, it, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Restaurant } from "./restaurant";

/** Restaurant 1001 is in Orlando, 1002 in Kissimmee, 1003 in Tampa, 1007 in New York. */
async function openApp(platform: TestAppOptions["platform"] = {}) {
  const app = openTestApp({
    platform,
    factories: { restaurant: (root) => new Restaurant(root) },
  });
  await app.root.init();
  await app.root.initComponent("Menu");
  return { ...app, store: app.root.restaurant as Restaurant };
}
type App = Awaited<ReturnType<typeof openApp>>;

let app: App;
const detailsAsked = () =>
  app.sandbox.calls.to("RESTAURANT_DETAILS").map(({ path }) => path.split("/").at(-1));

describe("the restaurant that the guest orders from", () => {
  beforeEach(async () => {
    app = await openApp();
  });

  it("is the order session's restaurant, loaded once", async () => {
    const { store, phone } = app;
    expect(await store.determineCookiedLocation(undefined, undefined)).toBe(false);
    expect(await store.determineCookiedLocation(1001, undefined)).toBe(true);
    expect(store.restaurantId).toBe(store.detail?.atgRestaurantId);
    expect(JSON.parse(phone.texts.session.get("MY_LOCATION") ?? "").restaurantNumber).toBe("1001");
    await store.determineCookiedLocation("1001", "1001");
    await store.determineCookiedLocation("1001", "1002");
    expect(detailsAsked()).toEqual(["1001"]);
  });

  it("can be requested ahead, and is requested again if that failed", async () => {
    const { store, sandbox } = app;
    store.expectRestaurant(1001);
    await store.determineCookiedLocation("1001", undefined);
    expect(detailsAsked()).toEqual(["1001"]);
    sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS", times: 1 });
    store.expectRestaurant(1002);
    expect(await store.determineCookiedLocation("1002", "1001")).toBe(true);
    expect(detailsAsked()).toEqual(["1001", "1002", "1002"]);
  });

  it("stays if the session's restaurant fails to load, and ignores a corrupt stored text", async () => {
    const { store, phone } = app;
    phone.texts.session.set("MY_LOCATION", '{"restaurantNumber":"10');
    await store.determineCookiedLocation("1001", undefined);
    expect(await store.determineCookiedLocation("9999", "1001")).toBe(false);
    expect(store.detail?.restaurantNumber).toBe("1001");
  });

  it("is the session's latest restaurant, even if an earlier response comes last", async () => {
    const { store, sandbox } = app;
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "RESTAURANT_DETAILS", times: 1 });
    const late = store.determineCookiedLocation("1001", undefined);
    await store.determineCookiedLocation("1002", undefined);
    expect(await late).toBe(true);
    expect(store.detail?.restaurantNumber).toBe("1002");
  });
});

describe("the nearest restaurant", () => {
  const remembered = () => JSON.parse(app.phone.texts.local.get("NEAREST_REST_INFO2") ?? "null");

  beforeEach(async () => {
    app = await openApp();
  });

  it("is searched around the guest once, and then stored", async () => {
    const { store, root } = app;
    root.user.currentUserLocation = { coords: { latitude: 40.7, longitude: -74 } };
    await store.determineLocation();
    expect(store.detail?.restaurantNumber).toBe("1007");
    expect(remembered()).toMatchObject({
      locationData: { coords: { latitude: 40.7 } },
      locationDetail: { restaurantNumber: "1007" },
    });
    const miles = store.restaurantSearchResults.map((restaurant) => Number(restaurant.miles));
    expect(miles).toEqual([...miles].sort((a, b) => a - b));

    await store.determineLocation();
    expect(app.sandbox.calls.to("SEARCH_RESTAURANT")).toHaveLength(1);
  });

  it("is searched once more in Orlando if the first search fails", async () => {
    const { store, root, sandbox } = app;
    root.user.currentUserLocation = { coords: { latitude: 40.7, longitude: -74 } };
    const repair = sandbox.faults.add({ effect: "refused", endpoint: "SEARCH_RESTAURANT" });
    await expect(store.determineLocation()).rejects.toBeDefined();
    expect(sandbox.calls.to("SEARCH_RESTAURANT")).toHaveLength(2);
    repair();
    await store.determineLocation();
    expect(store.detail?.restaurantNumber).toBe("1001");
  });

  it("doesn't replace a restaurant that was selected during the search", async () => {
    const { store, sandbox } = app;
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "SEARCH_RESTAURANT" });
    const search = store.determineLocation();
    await store.determineCookiedLocation("1007", undefined);
    await search;
    expect(store.detail?.restaurantNumber).toBe("1007");
  });
});

it("merges the results of several searches, nearest first", async () => {
  const { store } = await openApp();
  const found = (restaurantNumber: number, miles?: unknown) =>
    ({ restaurantNumber, miles }) as ListedRestaurant;
  store.mergeSearchResults([found(1, "2.5 mi"), found(2, 0.4)]);
  store.mergeSearchResults([found(2, 9), found(3)]);
  expect(store.restaurantSearchResults).toEqual([found(3), found(2, 0.4), found(1, "2.5 mi")]);
});

describe("the page of a restaurant", () => {
  const goBack = vi.fn();
  const here = { coords: { latitude: 28.5, longitude: -81.4 } };
  let page: string;
  const shown = () => app.store.restaurantDetailModel.selectedRestaurantInLocation;

  beforeEach(async () => {
    goBack.mockReset();
    page = "details-1";
    app = await openApp({ goBack, navHistory: () => ({ name: "RestaurantDetails", key: page }) });
  });

  it("shows the restaurant with its driving distance and advertisements", async () => {
    const { store } = app;
    const load = store.fetchLocationRestaurant(here, "1001");
    expect(store.loading).toBe(true);
    await load;
    expect(store.loading).toBe(false);
    expect(shown()).toMatchObject({ restaurantNumber: "1001", mapBoxDistance: expect.any(Number) });
    await vi.waitFor(() => expect(store.restaurantDetailModel.targeters?.metadata).toHaveLength(2));
    const [{ query }] = app.sandbox.calls.to("GET_TARGETERS");
    expect(query).toMatchObject({ restNumber: "1001", conceptCode: "PQ" });
  });

  it("closes if the restaurant fails to load, unless the guest has already left", async () => {
    const { store } = app;
    expect(await store.fetchLocationRestaurant(here, "9999")).toBeNull();
    expect(goBack).toHaveBeenCalledTimes(1);
    const load = store.fetchLocationRestaurant(here, "9998");
    page = "menu";
    await load;
    expect(goBack).toHaveBeenCalledTimes(1);
    expect(store.loading).toBe(false);
  });

  it("sends no request for an invalid restaurant number", async () => {
    for (const number of [undefined, "", "12a"]) {
      expect(await app.store.fetchLocationRestaurant(here, number)).toBeNull();
    }
    expect(detailsAsked()).toEqual([]);
    expect(app.store.loading).toBe(false);
  });

  it("ignores an earlier page's late response or failure", async () => {
    const { store, sandbox } = app;
    for (const earlier of ["1002", "9999"]) {
      sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "RESTAURANT_DETAILS", times: 1 });
      const late = store.fetchLocationRestaurant(here, earlier);
      await store.fetchLocationRestaurant(here, "1001");
      await late;
      expect(shown()?.restaurantNumber).toBe("1001");
    }
    expect(goBack).not.toHaveBeenCalled();
  });

  it("doesn't change when a form looks up a restaurant", async () => {
    const { store } = app;
    const found = await store.fetchLocationRestaurant(here, 1002, "CREATE_ACCOUNT");
    expect(found?.restaurantNumber).toBe("1002");
    expect(await store.fetchLocationRestaurant(here, 9999, "CREATE_ACCOUNT")).toBeNull();
    expect(shown()).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
    expect(app.sandbox.calls.to("GET_TARGETERS")).toEqual([]);
  });
});

describe("the guest's own restaurants", () => {
  beforeEach(async () => {
    app = await openApp();
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
  });

  it("are the favourites by name and the recent ones, with driving distances", async () => {
    const { store, root, phone } = app;
    const favorites = root.user.favoriteLocations.map(({ restaurantNumber }) => restaurantNumber);
    expect(favorites.length).toBeGreaterThan(0);
    phone.texts.local.set("MY_LOCATIONS", JSON.stringify([favorites[0], "1007"]));
    await store.getUserLocations();

    const names = store.favoriteRestaurants.map(({ restaurantName }) => restaurantName);
    expect(names).toEqual([...names].sort());
    expect(names).toHaveLength(favorites.length);
    expect(store.favoriteRestaurants.every(({ isFavourite }) => isFavourite)).toBe(true);
    expect(store.recentRestaurants).toMatchObject([
      { isFavourite: true, mapBoxDistance: expect.any(Number) },
      { isFavourite: false, mapBoxDistance: expect.any(Number) },
    ]);

    await store.fetchLocationRestaurant(null, favorites[0]);
    expect(store.isRestaurantFavorite).toBe(true);
    await store.fetchLocationRestaurant(null, "1007");
    expect(store.isRestaurantFavorite).toBe(false);
  });

  it("include a new favourite", async () => {
    const { store, root } = app;
    await root.user.updateFavoriteLocation("1007", "add");
    expect(store.favoriteRestaurants.map(({ restaurantNumber }) => restaurantNumber)).toContain(
      1007,
    );
  });

  it("stay as they are if loading fails, and an error shows", async () => {
    const { store, root, phone, sandbox } = app;
    await store.getUserLocations();
    const before = store.favoriteRestaurants;
    phone.texts.local.set("MY_LOCATIONS", '["1001"]');
    sandbox.faults.add({ effect: "refused", endpoint: "LIST_LOCATIONS" });
    await store.getUserLocations();
    expect(store.favoriteRestaurants).toEqual(before);
    expect(root.appMessages.showErrorDialog).toBe(true);
    expect(root.appMessages.subTitles).toEqual(["Unable to get your recent Locations."]);
  });
});
