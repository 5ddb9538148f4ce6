import moment from "moment";
import { onTestFinished, vi } from "vitest";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Restaurant } from "vornix/features/restaurants/restaurant";
import { dishCode, dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { MenuList } from "../menu-list";

interface Options extends TestAppOptions {
  /** The present time. Defaults to noon in Orlando, on a Friday. */
  now?: string;
  login?: string;
  /** The number of the restaurant to select. */
  restaurant?: string;
}

/** Opens the app with its menu store and a sandbox, both at the time `now`. */
export async function openMenuList({
  now = "2026-05-01T16:00:00Z",
  login,
  restaurant,
  ...options
}: Options = {}) {
  setTime(now);
  const app = openTestApp({
    ...options,
    factories: {
      restaurant: (root) => new Restaurant(root),
      menuList: (root, flags) => new MenuList(root, flags),
      ...options.factories,
    },
  });
  await app.root.init();
  if (login) {
    app.mockSignIn(login);
    await app.root.user.doLogin();
  }
  await app.root.initComponent("DOVU");
  const store = app.root.menuList as MenuList;
  if (restaurant) {
    await store.selectRestaurant(restaurant);
    await until(() => {
      if (store.restaurantNumber !== restaurant || store.loading.menuList) throw new Error("Loads");
    });
  }

  /** Returns each line as its dish code, quantity and options. */
  const cart = () =>
    store.cartModel.cartItems.map(({ productId, quantity, selectedProperties }) => [
      dishCode(productId),
      quantity,
      ...selectedProperties.map(({ selectedId }) => selectedId),
    ]);
  return { ...app, app, store, cart, dialog: app.root.appMessages };
}

/** Mocks only `Date.now`, because fake timers slow down every date. */
function setTime(time: string) {
  vi.restoreAllMocks();
  const { now } = Date;
  const distance = Date.parse(time) - now();
  vi.spyOn(Date, "now").mockImplementation(() => now() + distance);
  onTestFinished(() => void vi.restoreAllMocks());
}

export const baconPotato = [
  "first-side:potatoes",
  "first-side.potatoes.potato-kind:baked",
  "first-side.potatoes.potato-kind.baked.potato-top:bacon",
];

/** Loads a dish, and selects its size and options. It doesn't add the dish. */
export async function putTogether(
  store: MenuList,
  dish: string,
  size: string,
  options: string[] = [],
) {
  const id = dishId(dish);
  await store.loadMenuDetail(id);
  const { menuDetailModel } = store;
  if (menuDetailModel.selectedProductId !== id) return;
  menuDetailModel.selectSKU(`${id}/${size}`);
  for (const id of options) menuDetailModel.selectOptionBySelectedId(id, true);
}

/** Opens the app with a soup in the cart. */
export async function openOrder() {
  const app = await openMenuList({ restaurant: "1001" });
  await putTogether(app.store, "minestrone", "bowl");
  await app.store.addToCart();
  await app.store.onLocationTimeConfirm();
  await until(() => {
    if (app.cart().length !== 1) throw new Error("The soup is not in the cart");
  });
  return app;
}

/** Returns the order's time, such as "Fri 3:15 PM". */
export const timeOfOrder = ({ timeModel }: MenuList) =>
  moment(timeModel.currentAPIPickupTime).format("ddd h:mm A");

/** Repeats the check until it passes. The timeout is long, for busy machines. */
export const until = (check: () => void) => vi.waitFor(check, { timeout: 15_000, interval: 5 });
