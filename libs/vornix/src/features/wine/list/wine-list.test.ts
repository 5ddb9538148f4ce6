import { beforeEach, describe, expect, it, test } from "vitest";
import type { Wine } from "vornix/api/types/wine-list-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { Errors } from "vornix/foundation/error-texts";
import { getWineSizeByBottleSize } from "./group-wines";
import { dearerWines } from "./related-wines";
import { filtersFor } from "./wine-filters";
import { WineList } from "./wine-list";

async function openWineList(restaurant?: string) {
  const app = openTestApp({
    brand: "QN",
    factories: { wineList: (root) => new WineList(root) },
  });
  await app.root.init();
  await app.root.initComponent("DOVU");
  const store = app.root.wineList as WineList;
  if (restaurant) await store.wineListSelectLocation(restaurant);
  return { ...app, store, model: store.wineListModel };
}
type App = Awaited<ReturnType<typeof openWineList>>;

const names = (wines: Wine[]) => wines.map(({ name, vintage }) => `${name} ${vintage}`.trim());
const prices = (wines: Wine[]) => wines.map(({ bottlePrice }) => bottlePrice);

describe("a restaurant's wine list", () => {
  it("opens with the grapes, and loads only once", async () => {
    const { store, model, sandbox } = await openWineList("5001");
    expect(model.categories.map(({ name, hasSubCategories }) => [name, hasSubCategories])).toEqual([
      ["VARIETAL", true],
      ["FLAVOR", true],
      ["REGION", true],
      ["90 POINT CLUB", false],
      ["FOOD PAIRINGS", true],
      ["HALF BOTTLES", false],
      ["LARGE FORMAT", false],
    ]);
    expect(model.subCategoriesList?.[0]).toEqual({
      key: "Cabernet Sauvignon",
      value: "Cabernet Sauvignon",
    });
    expect(model.displayWines).toBe(false);
    await store.wineListSelectLocation(5001);
    expect(sandbox.calls.to("GET_WINE_LIST")).toHaveLength(1);
  });

  it("is that of the restaurant requested last", async () => {
    const { store, model, sandbox } = await openWineList("5001");
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "GET_WINE_LIST", times: 1 });
    const late = store.wineListSelectLocation("5002");
    await store.wineListSelectLocation("5003");
    await late;
    expect(model.restaurantNumber).toBe("5003");

    const overtaken = store.wineListSelectLocation("5001");
    await store.wineListSelectLocation("5003");
    await overtaken;
    expect(model.restaurantNumber).toBe("5003");
  });

  it("rejects all pending calls if the newest one fails, and keeps the old list", async () => {
    const { store, model, sandbox } = await openWineList("5001");
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "GET_WINE_LIST", times: 1 });
    sandbox.faults.add({ effect: "broken", as: "page", endpoint: "GET_WINE_LIST" });
    const calls = [store.wineListSelectLocation("5002"), store.wineListSelectLocation("5003")];
    const failure = { status: "rejected", reason: Errors.GET_WINELIST_FAILED };
    expect(await Promise.allSettled(calls)).toEqual([failure, failure]);
    expect(model.restaurantNumber).toBe("5001");
  });
});

describe("a guest in the wine list", () => {
  let app: App;
  beforeEach(async () => {
    app = await openWineList("5001");
  });
  const choose = (code: string) => {
    app.model.activeCategory = app.model.categories.find((each) => each.code === code);
  };

  it("can search all wines, and accents don't matter", () => {
    const { model, store } = app;
    choose("largeFormat");
    model.searchText = "Chât";
    expect(model.searchText).toBe("Chat");
    model.filterWines();
    expect(names(model.searchResults)).toEqual(["Château Rivière 2015"]);
    model.searchText = "sonoma 2021 ";
    model.sortBy = "Price";
    model.filterWines();
    expect(prices(model.searchResults)).toEqual([31, 58]);

    void store.reset();
    expect([model.searchResults, model.sortBy]).toEqual([[], undefined]);
    expect(model.activeCategory?.code).toBe("largeFormat");
  });

  it("can choose a group of a category, which becomes a removable filter", () => {
    const { model, store } = app;
    choose("pairings");
    expect(model.subCategoriesList?.[0]).toEqual({ key: "WP1", value: "Steaks" });
    const ids = model.wineResults.map(({ wineID }) => wineID);
    expect(new Set(ids).size).toBe(ids.length);

    model.onFilterControlPress("WP5", "PAIRINGS", true, true);
    expect(model.displayWines).toBe(true);
    expect(model.wineResults).toHaveLength(6);
    expect(store.filterControlsHeaderList).toEqual([{ filterName: "PAIRINGS", value: "WP5" }]);
    model.onFilterControlPress("WP5", "PAIRINGS", true);
    expect(model.displayWines).toBe(false);
  });

  it("can combine filters, which take effect when applied and are cleared when the category changes", () => {
    const { model, store } = app;
    choose("NinetyPointClub");
    const all = model.wineResults;
    model.setupFiltersObject();
    for (const region of ["Napa Valley", "Bordeaux", "Mendoza"]) {
      model.onFilterControlPress(region);
    }
    model.onFilterControlPress("2019", "VINTAGE");
    model.onFilterControlPress("2015", "VINTAGE");
    model.onFilterControlPress({ min: 100, max: 210 }, "PRICE");
    expect(model.wineResults).toBe(all);
    model.applyFilters();
    expect(names(model.wineResults)).toEqual(["Château Rivière 2015"]);
    expect(store.filterControlsHeaderList.map(({ value }) => value)).toEqual([
      "Napa Valley",
      "Bordeaux",
      "Mendoza",
      "2015",
      "2019",
      "$100 to $210",
    ]);

    model.sortBy = "Price";
    choose("halfBottles");
    expect(model.isFilteringActive).toBe(false);
    expect(prices(model.wineResults)).toEqual([25, 31, 38]);
  });
});

test("wines without prices have a price filter from 0 to 0", () => {
  const wine = (bottlePrice?: number): Wine => ({ wineID: "1", name: "Wine", bottlePrice });
  const { PRICE } = filtersFor([wine(), wine()]);
  expect(PRICE).toEqual({ MIN: 0, MAX: 0, MIN_LIMIT: 0, MAX_LIMIT: 0 });
});

test.each([
  [375, "HALF_BOTTLE"],
  [376, "BOTTLE"],
  [750, "BOTTLE"],
  [undefined, "BOTTLE"],
  [751, "LARGE_FORMAT"],
])("a size of %s ml is a %s", (size, name) => {
  expect(getWineSizeByBottleSize(size)).toBe(name);
});

test("similar wines cost 31 to 50 percent more", () => {
  const wine = (wineID: string, bottlePrice: number, subregionName = "LHermitage"): Wine => ({
    wineID,
    bottlePrice,
    subregionName,
    name: "Syrah",
    varietalName: "Syrah",
    regionName: "Rhone",
  });
  const offered = [wine("1", 13), wine("2", 13.1), wine("3", 14, "Volnay"), wine("4", 15)];
  const ids = (given: object) => dearerWines(offered, given).map(({ wineID }) => wineID);
  expect(ids({ price: 10, region: "France", subregion: "L'Hermitage" })).toEqual(["2", "4"]);
  expect(ids({ price: 10, wineID: "2" })).toEqual(["3", "4"]);
  expect(ids({ price: 10, varietal: "Merlot" })).toEqual([]);
  expect(ids({})).toEqual([]);
});
