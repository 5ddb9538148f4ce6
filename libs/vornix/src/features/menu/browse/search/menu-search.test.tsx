// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { initi18n } from "vornix/foundation/texts";
import { layOutLists } from "vornix/widgets/testing/lay-out-lists";
import { dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import { renderInMenu } from "../../testing/render-in-menu";
import { MenuCategoryNavigation } from "../category-bar/menu-category-navigation";
import { chunksOf } from "./highlight-searched";

layOutLists();

test.each([
  ["Salmon Oscar", "sal", ["", "Sal", "mon Oscar"]],
  ["Chicken & Gnocchi", "CHI", ["", "Chi", "cken & Gnoc", "chi", ""]],
  ["A (hot) soup", "t) s", ["A (ho", "t) s", "oup"]],
  ["# Gluten Free", "#", ["# Gluten Free"]],
  ["Soup", "", ["Soup"]],
])("%j is split by the search for %j into %j", (text, word, chunks) => {
  expect(chunksOf(text, word)).toEqual(chunks);
});

async function openSearch(options?: Parameters<typeof renderInMenu>[1]) {
  await initi18n({ appConfigData: { menu_search_suggested_keywords: "salad,soup" } });
  const goTo = vi.fn();
  const app = await renderInMenu(<MenuCategoryNavigation onItemPress={goTo} />, options);
  const terms = vi.fn();
  app.store.searchModel.keywordConfirmationAnalytics = terms;
  fireEvent.click(screen.getByRole("button", { name: "Search" }));
  const field = await screen.findByRole("searchbox");
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  return { ...app, field, goTo, terms, type };
}

test("results appear when typing pauses, and a clear or a suggestion cancels the pending search", async () => {
  const { field, terms, type } = await openSearch();
  for (const text of ["l", "la", "las", "lasa"]) type(text);
  expect(field).toHaveProperty("value", "lasa");
  await screen.findByRole("button", { name: "Lasagna Classico" });
  expect(terms.mock.calls).toEqual([["lasa", false]]);

  type("lasagna");
  fireEvent.click(screen.getByRole("button", { name: "Clear the search" }));
  fireEvent.click(screen.getByText("Soup"));
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(field).toHaveProperty("value", "Soup");
  expect(terms.mock.calls.slice(1)).toEqual([["soup", true]]);
  screen.getByRole("button", { name: "Minestrone" });
});

test("a result opens its dish, and the search keeps its text until the guest clears it", async () => {
  const { store, type, visited } = await openSearch();
  type("minestrone");
  fireEvent.click(await screen.findByRole("button", { name: "Minestrone" }));
  const slug = `soups/${dishId("minestrone")}`;
  expect(visited).toEqual([["/MenuDetails", [{ name: "slug", value: slug }]]]);
  expect(store.searchModel).toMatchObject({ showSearchModal: false, searchText: "minestrone" });

  fireEvent.click(screen.getByRole("button", { name: "Search" }));
  fireEvent.click(await screen.findByRole("button", { name: "Clear the search" }));
  const field = screen.getByRole("searchbox");
  expect(field).toHaveProperty("value", "");
  expect(document.activeElement).toBe(field);
});

test.each(["grid", "list"])(
  "on the site, a guest pick in a %s closes the search, which opens empty the next time",
  async (form) => {
    const { store, type } = await openSearch({ platform: { PLATFORM_TYPE: PlatformType.WEB } });
    const { appAttributes, menuListModel, searchModel } = store;
    const configs = { ...appAttributes?.configs, isMenuImagesSupported: String(form === "grid") };
    act(() => menuListModel.setAppAttributesData({ ...appAttributes, configs } as never));
    type("zebra");
    const [pick] = await screen.findAllByRole("link");
    fireEvent.click(pick);
    expect([searchModel.showSearchModal, searchModel.searchInputBoxText]).toEqual([false, ""]);
  },
);

test("a search without results shows a message and the categories", async () => {
  const { goTo, store, type } = await openSearch();
  type("zebra");
  await screen.findByText("No Results for 'zebra'");
  const [, entry] = screen.getAllByText("Pasta");
  fireEvent.click(entry);
  expect(goTo).toHaveBeenCalledWith("pasta");
  expect(store.searchModel.showSearchModal).toBe(false);
});
