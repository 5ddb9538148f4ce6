import { expect, it } from "vitest";
import type { LiveMusicRestaurant } from "vornix/api/types/live-music-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { LiveMusic } from "./live-music";
import { LiveMusicModel } from "./live-music-model";

const [orlando, kissimmee, atlanta] = [1001, 1002, 1004];

async function openLiveMusic(orderedFrom?: number) {
  const app = openTestApp({
    factories: { ...pageStores, liveMusic: (root) => new LiveMusic(root) },
  });
  const { root, sandbox } = app;
  await root.init();
  if (orderedFrom) {
    await root.initComponent("Menu");
    await root.menuList?.selectRestaurant(orderedFrom);
  }
  const moves = () =>
    sandbox.calls
      .to("UPDATE_LOCATION")
      .map(({ body }) => (body as { restaurantNum: string }).restaurantNum);
  const movesBefore = moves().length;
  await root.initComponent("LiveMusic");
  const store = root.liveMusic as LiveMusic;
  await store.begin();
  const inSession = () => Number(root.user.sessionDetails?.restaurantDetails?.restaurantNumber);
  const shown = () => store.liveMusicModel.selectedRestaurantDetails?.restaurantNumber;
  return {
    inSession,
    model: store.liveMusicModel,
    sandbox,
    shown,
    store,
    moves: () => moves().slice(movesBefore),
  };
}

it("the page starts with the order's restaurant, and selecting another one moves the order", async () => {
  const { inSession, model, moves, shown, store } = await openLiveMusic(orlando);
  expect(shown()).toBe(orlando);
  expect(moves()).toEqual([]);

  model.isChangeLocationModalOpen = true;
  // Records of the general search have no `liveMusics`.
  const { liveMusics: _, ...found } = model.findRestaurant(atlanta) as LiveMusicRestaurant;
  await store.selectLocation(found);
  expect(model).toMatchObject({
    isChangeLocationModalOpen: false,
    selectedLocationState: "Georgia",
  });
  expect(model.selectedRestaurantDetails?.liveMusics).toHaveLength(1);
  expect(moves()).toEqual([String(atlanta)]);
  expect(inSession()).toBe(atlanta);

  await store.selectLocation(found);
  expect(moves()).toHaveLength(1);
});

it("the restaurant that was selected last counts, even if the one before is still loading", async () => {
  const { inSession, model, sandbox, shown, store } = await openLiveMusic(orlando);
  sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "UPDATE_LOCATION", times: 1 });
  const choose = (number: number) =>
    store.selectLocation(model.findRestaurant(number) as LiveMusicRestaurant);
  await Promise.all([choose(atlanta), choose(orlando)]);
  expect([shown(), inSession()]).toEqual([orlando, orlando]);
});

it("a restaurant is shown even if the order can't be moved there", async () => {
  const { inSession, model, sandbox, shown, store } = await openLiveMusic(orlando);
  sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION", status: 500 });
  await store.selectLocation(model.findRestaurant(atlanta) as LiveMusicRestaurant);
  expect([shown(), inSession()]).toEqual([atlanta, orlando]);
  expect(model.selectedLocationState).toBe("Florida");
});

it("no restaurant is selected if the order's has no live music, and a list that failed to load can be loaded again", async () => {
  const { model, sandbox, shown, store } = await openLiveMusic(kissimmee);
  expect(shown()).toBeUndefined();
  model.restaurantsList = [];
  model.isListKnown = false;
  sandbox.faults.add({
    effect: "refused",
    endpoint: "LIVE_MUSIC_RESTAURANTS",
    status: 500,
    times: 1,
  });
  await store.getLiveMusicRestaurants();
  expect(model).toMatchObject({ isLocationsListLoading: false, isListKnown: false });
  await store.getLiveMusicRestaurants();
  expect(model.allLiveMusicStates).toEqual(["Florida", "Georgia"]);
});

it("each spelling of a state's name has a group with all of the state's restaurants", () => {
  const model = new LiveMusicModel();
  expect(model.sortedLiveMusicLocations).toEqual([]);
  const restaurant = (restaurantName: string, stateName?: string) =>
    ({ restaurantName, contactDetail: { address: { stateName } } }) as LiveMusicRestaurant;
  const [east, west, lost] = [
    restaurant("East", "Ohio"),
    restaurant("West", "OHIO"),
    restaurant("Lost"),
  ];
  model.restaurantsList = [west, lost, east];
  expect(model.sortedLiveMusicLocations).toEqual([
    { state: "OHIO", restaurants: [east, west] },
    { state: "Ohio", restaurants: [east, west] },
  ]);
  model.selectedLocationState = "Utah";
  expect(model.sortedLiveMusicLocations).toEqual([{ state: "Utah", restaurants: [] }]);

  model.reserveNowEnabled = true;
  expect(model.reserveNowEnabled).toBe(false);
  model.selectedRestaurantDetails = { ...east, reservationEnabled: true };
  expect(model.reserveNowEnabled).toBe(true);
});
