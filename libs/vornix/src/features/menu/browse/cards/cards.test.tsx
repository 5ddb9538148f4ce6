// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { PlatformType } from "vornix/foundation/platform-type";
import { dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import type { DecodedMenuItem } from "../../listing/decoded-menu";
import { renderInMenu } from "../../testing/render-in-menu";
import { addAreaOf } from "./add-area";
import { MenuListingView } from "./menu-listing-view";
import { priceParts } from "./price-parts";
import { RecommendationsSlider } from "./recommendations-slider";
import type { RecommendationRowProps } from "./recommended-item";

test.each([
  ["$9.99", "", "$9.99"],
  ["Starting at $9.99", "Starting at", "$9.99"],
  ["$12 - $18", "", "$12 - $18"],
  ["2 for $20", "", "2 for $20"],
  ["$1,299.00", "", "$1,299.00"],
  ["Market price", "Market price", ""],
  ["", "", ""],
  [undefined, "", ""],
])("the price %j is split into %j and %j", (text, words, amount) => {
  expect(priceParts(text)).toEqual({ words, amount });
});

const gone = { isUnavailable: true, isDineInOnly: true, isAlcohol: true };
test.each([
  ["unavailable", gone, {}],
  ["add", { ...gone, isAdvanceOrderingProduct: true }, { isOnline: false }],
  ["from server", { isBeverageItem: true, isAlcohol: true }, {}],
  ["from server", { isDineInOnly: true }, { isDineinOrder: true }],
  ["dine-in only", { isDineInOnly: true }, { isMenuSearch: true }],
  ["open", { isAlcohol: true }, { isMenuSearch: true, isOnline: false }],
  ["blocked", { isAlcohol: true }, {}],
  ["blocked", {}, { isOnline: false }],
  ["add", {}, {}],
] as const)("a card shows %j for the dish %j in the order %j", (area, dish, order) => {
  expect(addAreaOf(dish, { isDineinOrder: false, isOnline: true, ...order })).toBe(area);
});

/** Renders these dishes of the menu, as a grid or as a list. */
function Dishes({ names }: { names: string[] }) {
  const { menulistItems } = useMenuList().menuListModel;
  const ids = names.map(dishId);
  const items = ids.flatMap((id) => menulistItems.find((item) => item.id === id) ?? []);
  return <MenuListingView items={items} />;
}

const opened = (dish: string) => [
  "/MenuDetails",
  [{ name: "slug", value: expect.stringContaining(dishId(dish)) }],
];

test("pressing a card opens its dish, except on the price and the badges", async () => {
  const { visited } = await renderInMenu(<Dishes names={["ribeye"]} />);
  fireEvent.click(screen.getByText("$29.99"));
  fireEvent.click(screen.getByRole("button", { name: /^Guest favorite|^Gluten/ }));
  expect(screen.getByText(/Gluten-sensitive/)).toBeTruthy();
  fireEvent.click(screen.getByTestId("backdrop"));
  expect(visited).toEqual([]);
  fireEvent.click(screen.getByText("Ribeye"));
  fireEvent.click(screen.getByRole("button", { name: "ADD Ribeye" }));
  expect(visited).toEqual([opened("ribeye"), opened("ribeye")]);
});

function showAsList({ menuListModel, appAttributes: attributes }: MenuList) {
  const configs = { ...attributes?.configs, isMenuImagesSupported: "false" };
  act(() => menuListModel.setAppAttributesData({ ...attributes, configs } as never));
}

function Picks(row: RecommendationRowProps) {
  const { menulistItems } = useMenuList().menuListModel;
  const items = menulistItems.filter(({ id }) => id === dishId("ribeye")).slice(0, 1);
  return <RecommendationsSlider items={items} {...row} />;
}

test.each(["grid", "list"])(
  "a dish pressed in the default menu's %s is added once a restaurant is chosen",
  async (form) => {
    const dishes = <Dishes names={["onion-rings"]} />;
    const { store, visited, cart } = await renderInMenu(dishes, { restaurant: "" });
    if (form === "list") showAsList(store);
    const add = await screen.findByRole("button", { name: "ADD Onion Rings" });
    fireEvent.click(add);
    fireEvent.click(add);
    expect(visited).toContainEqual(["/PreferredLocation"]);
    await act(() => store.selectRestaurant("1001"));
    const { orderSettingsModel: settings } = store;
    await expect.poll(() => settings.showOrderSettingsConfirmationModal).toBe(true);
    await act(() => store.onLocationTimeConfirm());
    await expect.poll(cart).toEqual([["onion-rings", 1]]);
  },
);

test("in menus without pictures, a recommendation closes the search, or opens on top of the current dish", async () => {
  const push = vi.fn();
  const picks = [<Picks isMenuSearch key="search" />, <Picks key="dish" navigation={{ push }} />];
  const { store, visited } = await renderInMenu(picks);
  showAsList(store);
  act(() => {
    store.searchModel.showSearchModal = true;
  });
  for (const pick of screen.getAllByText("Ribeye")) fireEvent.click(pick);
  expect([visited, store.searchModel.showSearchModal]).toEqual([[opened("ribeye")], false]);
  expect(push).toHaveBeenCalledExactlyOnceWith("MenuDetails", { slug: expect.any(String) });
});

test("on the site, a dish opened from a list passes its categories to its page", async () => {
  const { store } = await renderInMenu(<Dishes names={["ribeye"]} />, {
    platform: { PLATFORM_TYPE: PlatformType.WEB },
  });
  showAsList(store);
  const { breadCrumbSlug } = store.menuListModel.menulistItems.find(
    ({ id }) => id === dishId("ribeye"),
  ) as DecodedMenuItem;
  fireEvent.click(screen.getByRole("link", { name: /Ribeye/ }));
  expect(store.menuDetailModel.selectedItemSlug).toBe(breadCrumbSlug);
});

test("two presses add a simple dish once, and a blocked button says why it is blocked", async () => {
  const { store, sandbox, cart } = await renderInMenu(<Dishes names={["onion-rings"]} />);
  const { orderSettingsModel } = store;
  showAsList(store);
  const add = screen.getByRole("button", { name: "ADD Onion Rings" });
  fireEvent.click(add);
  fireEvent.click(add);
  await expect.poll(() => orderSettingsModel.showOrderSettingsConfirmationModal).toBe(true);
  await act(() => store.onLocationTimeConfirm());
  await expect.poll(cart).toEqual([["onion-rings", 1]]);
  expect(sandbox.calls.submittedTwice()).toEqual([]);

  const restaurant = {
    ...orderSettingsModel.currentRestaurant,
    features: { onlineTogoEnabled: false },
  };
  act(() => orderSettingsModel.setRestaurantDetailData(restaurant as never));
  fireEvent.click(screen.getByRole("button", { name: "ADD Onion Rings" }).parentElement as Element);
  expect(screen.getByRole("tooltip").textContent).toContain("no orders to go");
});
