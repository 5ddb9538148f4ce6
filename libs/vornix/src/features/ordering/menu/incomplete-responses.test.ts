import { expect, it } from "vitest";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { openMenuList, until } from "../testing/open-menu-list";

const soup = { id: "prod1", displayName: "Soup", price: { value: "6.99" } };
const size = (id: string, more: object) => ({ id, displayName: id, ...more });

it.each<[string, object, [name: string | undefined, sizes: string[], dialog: string | undefined]]>([
  ["without sizes", { product: soup }, ["Soup", [], undefined]],
  [
    "with a size that has no price, and gaps in its lists",
    {
      product: {
        ...soup,
        indicators: [null],
        dayPartInfo: [null],
        skus: [null, size("cup", {}), size("bowl", { price: { value: "6.99" } })],
      },
    },
    ["Soup", ["bowl"], undefined],
  ],
  ["missing from the response", {}, [undefined, [], "Error Loading Menu"]],
])("loading ends for a dish %s", async (_, body, expected) => {
  const { store, sandbox, dialog } = await openMenuList({ restaurant: "1001" });
  const response = { effect: "refused", status: 200, body } as const;
  sandbox.faults.add({ ...response, endpoint: "MENU_ITEM_DETAILS" });
  await store.loadMenuDetail("prod1");
  const { isMenuItemLoading, menuItem, menuItemSkus } = store.menuDetailModel;
  expect(isMenuItemLoading).toBe(false);
  const sizes = menuItemSkus.map(({ name }) => name);
  expect([menuItem.name, sizes, dialog.showErrorDialog ? dialog.title : undefined]).toEqual(
    expected,
  );
});

it("a menu shows its readable dishes, and an error if there are none", async () => {
  const { store, sandbox, dialog } = await openMenuList({ restaurant: "1001" });
  const gaps = { indicators: [null, { code: "NI" }], dayPartInfo: [null] };
  const unreadable = { ...soup, id: "prod2", media: { smallImage: { url: 7 } } };
  const products = [null, { displayName: "No id" }, unreadable, { ...soup, ...gaps }];
  const menu = { categories: [null, { id: "1", displayName: "Soups", products }, { id: "2" }] };
  const response = { effect: "refused", status: 200, endpoint: "CATEGORY_MENU_ITEMS" } as const;
  sandbox.faults.add({ ...response, body: menu });
  await store.selectRestaurant("1002");
  await until(() => expect(store.restaurantNumber).toBe("1002"));
  await until(() => expect(store.loading.menuList).toBe(false));
  expect(store.menuListModel.menulistItems).toMatchObject([{ name: "Soup", price: 6.99 }]);
  expect(dialog.showErrorDialog).toBe(false);

  sandbox.faults.clear();
  sandbox.faults.add({ ...response, body: {} });
  await store.selectRestaurant("1003");
  await until(() => expect(dialog.title).toBe("Error Loading Menu 1"));
  expect(store.loading.menuList).toBe(false);

  // The next try loads the menu, because the failed one isn't cached.
  sandbox.faults.clear();
  await store._loadPageData();
  const ids = store.menuListModel.menulistItems.map(({ id }) => id);
  expect(ids).toContain(dishId("minestrone"));
});

it.each([
  ["success", []],
  [{ status: "success" }, []],
  [{ status: "failed" }, ["prod1"]],
])(
  "after removing a favorite with the response %j, the favorites are %j",
  async (successResponse, left) => {
    const { store, sandbox } = await openMenuList();
    const { menuListModel } = store;
    menuListModel.setFavorites([{ productId: "prod1", giftListId: "1", giftListItemId: "2" }]);
    const response = { effect: "refused", status: 200, endpoint: "REMOVE_FAVORITES" } as const;
    sandbox.faults.add({ ...response, body: { successResponse } });
    await store.removeFromFavorites("prod1");
    expect(menuListModel.favorites.map(({ productId }) => productId)).toEqual(left);
  },
);
