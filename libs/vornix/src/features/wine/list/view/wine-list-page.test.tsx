// @vitest-environment jsdom
import { expect, test } from "vitest";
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
