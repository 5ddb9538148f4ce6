// @vitest-environment jsdom
import { expect, test } from "vitest";
import type { Wine } from "vornix/api/types/wine-list-types";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { WineList } from "../wine-list";
import { WineListPage } from "./wine-list-page";

test("the next visit begins without the last one's search and sorting", () => {
  const { store, rerender } = renderWidget(null);
  const wineList = new WineList(store);
  const { wineListModel: model } = wineList;
  store.wineList = wineList;
  rerender(<WineListPage />);
  Object.assign(model, { searchText: "cabernet", sortBy: "Price" });
  rerender(null);
  expect([model.searchText, model.sortBy]).toEqual([undefined, undefined]);
});

test("the next visit lists the category in its own order, with its filters", () => {
  const { store, rerender } = renderWidget(null);
  const wineList = new WineList(store);
  const { wineListModel: model } = wineList;
  store.wineList = wineList;
  const wine = (name: string, bottlePrice: number, regionName: string) =>
    ({ wineID: name, name, bottlePrice, regionName }) as Wine;
  model.currentWinesForFilters = [wine("A", 90, "Napa"), wine("B", 40, "Napa"), wine("C", 20, "")];
  const shown = () => model.wineResults.map(({ name }) => name).join("");
  const visit = () => {
    rerender(<WineListPage />);
    model.sortBy = "Price";
    model.sortWines();
    const sorted = shown();
    rerender(null);
    return [sorted, shown()];
  };
  model.wineResults = model.currentWinesForFilters;
  expect(visit()).toEqual(["CBA", "ABC"]);
  model.onFilterControlPress("Napa", "REGION", true, true);
  expect(visit()).toEqual(["BA", "AB"]);
});
