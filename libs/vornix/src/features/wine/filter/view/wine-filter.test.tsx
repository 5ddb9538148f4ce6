// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import type { Wine } from "vornix/api/types/wine-list-types";
import { WineList } from "vornix/features/wine/list/wine-list";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { WineFilter } from "./wine-filter";

const wine = (regionName: string, bottlePrice: number): Wine => ({
  wineID: regionName,
  name: regionName,
  regionName,
  bottlePrice,
});
let model: WineList["wineListModel"];
let leave: () => void;

beforeEach(() => {
  const { store, rerender } = renderWidget(null);
  store.wineList = new WineList(store);
  model = store.wineList.wineListModel;
  model.currentWinesForFilters = [wine("Napa", 90), wine("Loire", 20)];
  model.wineResults = model.currentWinesForFilters;
  model.setupFiltersObject();
  rerender(<WineFilter />);
  leave = () => rerender(null);
});

test("a filter that the guest leaves without a button isn't shown as active", () => {
  fireEvent.click(screen.getByRole("checkbox", { name: "Napa" }));
  expect(model.isFilteringActive).toBe(true);
  leave();
  expect(model.isFilteringActive).toBe(false);
});

test("a new sort option sorts the list at once", () => {
  fireEvent.click(screen.getByRole("button", { name: "Sort by" }));
  fireEvent.click(screen.getByRole("radio", { name: "Price" }));
  expect(model.wineResults.map(({ bottlePrice }) => bottlePrice)).toEqual([20, 90]);
});
