// @vitest-environment jsdom
import { act, fireEvent, screen, within } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { expect, test } from "vitest";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { WineList } from "vornix/features/wine/list/wine-list";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { changeSize } from "../item/change-size";
import { renderInMenu } from "../testing/render-in-menu";
import { findAlternateItem } from "./head/alternate-item";
import { factValue } from "./head/fact-value";
import { MenuSummary } from "./menu-summary";
import { OrderInfo } from "./order-info";
import { useIsCurrentDish } from "./place";
import { useDish } from "./use-dish";

/** The part of the "LoadMenuDetail" analytics event that these tests read. */
interface LoadedDish {
  product: { category: { menuType: string } }[];
}

test.each([
  ["1200 mg", "1,200"],
  ["12.5g", "12.5"],
  ["1,200 mg", "1,200"],
  ["Less than 1 g", "Less than 1 g"],
  ["<1 g", "<1 g"],
  [450, "450"],
  [null, ""],
])("the nutrition table shows %j as %j", (value, shown) => {
  expect(factValue(value)).toBe(shown);
});

const link = '<a href="/menu/pasta/prod9">Lasagna, <b>lighter</b></a>';
test.each([
  [`Try <button>GS</button> ${link}`, { slug: "pasta", id: "prod9", kind: "button" }],
  [`${link}<img src="gs.png">`, { text: "Lasagna, lighter", kind: "img", imageUrl: "gs.png" }],
  ['<a href="/locations/1001">Find us</a>', undefined],
  ['<a href="/menu/">Menu</a>', undefined],
  ["No link", undefined],
])("the link in the description %j is read as %j", (description, item) => {
  const found = findAlternateItem(description);
  if (item) expect(found).toMatchObject(item);
  else expect(found).toBeUndefined();
});

const Page = observer(function Page({ dish, isLoading }: { dish: string; isLoading?: boolean }) {
  return (
    <>
      <MenuSummary itemLoading={isLoading} menuId={dish} />
      {useIsCurrentDish(dish) && <OrderInfo orderType="menu-details" />}
    </>
  );
});

const addButton = () => screen.getByRole("button", { name: /ADD TO CART/i });

test("a dish's page first shows the menu's data, and keeps it once the dish has loaded", async () => {
  const id = dishId("lasagna");
  const { store } = await renderInMenu(<Page dish={id} isLoading />);
  const heading = screen.getByRole("heading", { name: "Lasagna Classico" });
  const price = screen.getByText("$18.49");
  expect(screen.queryByRole("button", { name: /ADD TO CART/i })).toBeNull();
  await act(() => store.loadMenuDetail(id));
  expect(addButton()).toBeTruthy();
  expect([heading, price].every((element) => element.isConnected)).toBe(true);
});

test("two presses add the dish with its chosen quantity only once", async () => {
  const id = dishId("minestrone");
  const { store, cart, sandbox, visited } = await renderInMenu(<Page dish={id} />);
  await act(() => store.loadMenuDetail(id));
  fireEvent.click(screen.getByRole("radio", { name: /Bowl/ }));
  fireEvent.click(screen.getByRole("button", { name: "increase quantity" }));
  fireEvent.click(screen.getByRole("button", { name: "decrease quantity" }));
  fireEvent.click(screen.getByRole("button", { name: "decrease quantity" }));
  fireEvent.click(screen.getByRole("button", { name: "increase quantity" }));
  expect(within(addButton()).getByText("$13.98")).toBeTruthy();
  fireEvent.click(addButton());
  fireEvent.click(addButton());
  const { orderSettingsModel } = store;
  await expect.poll(() => orderSettingsModel.showOrderSettingsConfirmationModal).toBe(true);
  await act(() => store.onLocationTimeConfirm());
  await expect.poll(cart).toEqual([["minestrone", 2]]);
  expect(sandbox.calls.submittedTwice()).toEqual([]);
  expect(visited).toContainEqual(["/menu"]);
});

const OpenDish = observer(function OpenDish({ dish }: { dish: string }) {
  useDish(dish);
  return useIsCurrentDish(dish) && <OrderInfo orderType="menu-details" />;
});

test("a dish with a missing choice isn't added, and sets showValidations", async () => {
  const id = dishId("ribeye");
  const { store, sandbox } = await renderInMenu(<Page dish={id} />);
  await act(() => store.loadMenuDetail(id));
  act(() => store.menuDetailModel.selectSKU(`${id}/8-oz`));
  fireEvent.click(addButton());
  expect(store.menuDetailModel.showValidations).toBe(true);
  expect(sandbox.calls.to("CART")).toEqual([]);
});

test("a sold-out side isn't ordered, though the menu suggests it: the guest has to choose another", async () => {
  const id = dishId("blt");
  const { store, sandbox } = await renderInMenu(<Page dish={id} />);
  await act(() => store.loadMenuDetail(id));
  sandbox.world.soldOut.set(1001, new Set(["first-side:french-fries"]));
  await act(() => store._loadAvailability());
  fireEvent.click(addButton());
  expect(store.menuDetailModel.showValidations).toBe(true);
  expect(sandbox.calls.to("CART")).toEqual([]);
});

test("a chosen extra that has sold out isn't left out without a word", async () => {
  const extra = "bun-plus:bacon";
  const { store, cart, dialog, sandbox } = await renderInMenu(<OrderInfo orderType="edit-cart" />);
  store.orderSettingsModel.setLocationTimeConfirmData(true);
  await act(() => putTogether(store, "cheeseburger", "regular", ["temperature:medium", extra]));
  await act(() => store.addToCart());
  sandbox.world.soldOut.set(1001, new Set([extra]));
  await act(() => store._loadAvailability());
  await act(() => store.editCartItem(store.cartModel.cartItems[0]));
  act(() => changeSize(store.menuEditModel, `${dishId("cheeseburger")}/double`));
  fireEvent.click(screen.getByRole("button", { name: /SAVE CHANGES/i }));
  await expect.poll(() => dialog.showErrorDialog).toBe(true);
  expect(cart()).toEqual([expect.arrayContaining([extra])]);
});

test("a chosen side isn't replaced by the suggested one if another restaurant has sold it out", async () => {
  const id = dishId("grilled-salmon");
  const { store, cart, dialog, sandbox } = await renderInMenu(<OpenDish dish={id} />);
  const { menuDetailModel: model, orderFacts } = store;
  store.orderSettingsModel.setLocationTimeConfirmData(true);
  await expect.poll(() => model.selectedProductId).toBe(id);
  act(() => model.selectOptionBySelectedId("first-side:rice-pilaf", true));
  const { selectedMenuItemDetail: former } = model;
  sandbox.world.soldOut.set(1003, new Set(["first-side:rice-pilaf"]));
  // The dish loads after the sold-out options.
  sandbox.faults.add({ effect: "late", endpoint: "MENU_ITEM_DETAILS", delay: 1000 });
  await act(() => store.selectRestaurant("1003"));
  await expect.poll(() => orderFacts.unavailableItems?.skuIds).toEqual(["first-side:rice-pilaf"]);
  await expect.poll(() => model.selectedMenuItemDetail).not.toBe(former);
  fireEvent.click(addButton());
  await expect.poll(() => dialog.subTitles?.[0]).toContain("Rice pilaf");
  expect(cart()).toEqual([]);
});

test("a dish that sells out while its page is open can't be added any more", async () => {
  const id = dishId("minestrone");
  const { store, sandbox } = await renderInMenu(<Page dish={id} />);
  await act(() => store.loadMenuDetail(id));
  sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
  await act(() => store._loadAvailability());
  expect(screen.getByText("Currently Unavailable")).toBeTruthy();
  expect(screen.queryByRole("button", { name: /ADD TO CART|increase/i })).toBeNull();
});

test("instructions from an earlier visit to the dish are shown, and can be deleted", async () => {
  const id = dishId("minestrone");
  const { store } = await renderInMenu(<Page dish={id} />);
  await act(() => store.loadMenuDetail(id));
  act(() => {
    store.menuDetailModel.specialInstructions = "No onions";
  });
  const field = screen.getByDisplayValue("No onions");
  fireEvent.change(field, { target: { value: "" } });
  expect(store.menuDetailModel.specialInstructions).toBe("");
  expect(field.isConnected).toBe(true);
});

test("after a change of restaurant, a dish's page loads the new one's wines", async () => {
  const id = dishId("ribeye");
  const { root, store } = await renderInMenu(<Page dish={id} />, {
    brand: "QN",
    restaurant: "5001",
    factories: { wineList: (root) => new WineList(root) },
  });
  await act(() => store.loadMenuDetail(id));
  await screen.findByText("Suggested Wine Pairings");
  await act(() => store.selectRestaurant("5002"));
  await expect.poll(() => root.wineList?.wineListModel.restaurantNumber).toBe("5002");
});

function DishAfterDish() {
  const [dish, open] = useState("minestrone");
  useDish(dishId(dish));
  return <button onClick={() => open("ribeye")} type="button" />;
}

test("analytics events name each dish's own category", async () => {
  const { phone } = await renderInMenu(<DishAfterDish />);
  const categories = () =>
    phone.events
      .filter(({ name }) => name === "LoadMenuDetail")
      .map(({ data }) => (data as LoadedDish).product[0].category.menuType);
  await expect.poll(categories).toEqual(["soups-salads"]);
  fireEvent.click(screen.getByRole("button"));
  await expect.poll(categories).toEqual(["soups-salads", "mains"]);
});

test("the page of a missing dish has a button back to the menu", async () => {
  const { store, visited } = await renderInMenu(<Page dish="prod1" />);
  await act(() => store.loadMenuDetail("prod1"));
  fireEvent.click(screen.getByRole("button", { name: "Back to the menu" }));
  expect(visited).toEqual([["/menu"]]);
});
