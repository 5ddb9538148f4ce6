import ApiServices from "vornix/api/api-services";
import type { Menu } from "vornix/api/types/menu-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { defaultMenuNumber } from "vornix/features/menu/default-menu";
import { inBackground } from "vornix/foundation/guards/in-background";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { afterRender, pause, whenIdle } from "vornix/foundation/timing";
import type { MenuList } from "../menu-list";
import { preparePastOrder } from "../reorder/past-orders";
import { loadRecommendations } from "./recommendations";

export const menuKey = storageKeys.MENU_LIST;

interface KeptMenu {
  restaurantNumber: string;
  menu: Menu;
}

const isKeptMenu = (value: unknown): value is KeptMenu =>
  Array.isArray((value as KeptMenu).menu.subCategories);

/** Returns the number of the selected restaurant, or else of the brand's default restaurant. */
const menuNumberOf = ({ restaurantNumber, appAttributes }: MenuList) =>
  restaurantNumber ?? defaultMenuNumber(appAttributes?.configs);

/** Loads the data of the menu page. The response is ignored if the restaurant changes meanwhile. */
export async function loadPageData(store: MenuList) {
  const { menuListModel } = store;
  const restaurantNumber = menuNumberOf(store);
  if (store.fromPrivateDining || !restaurantNumber) return;

  const isNewest = store.menuLoads.start();
  store.loading = { menuList: true };
  await afterRender();
  // Waits for the recommendations and the sold-out dishes, because the menu marks both.
  const [[failure, found]] = await Promise.all([
    handle(findMenu(store, restaurantNumber)),
    menuListModel.recommendations.length ? undefined : loadRecommendations(store),
    store.orderFacts.unavailableItems ? undefined : loadAvailability(store),
  ]);
  // Storing the response and showing the menu take long, so they run in two steps.
  await pause();
  if (!isNewest()) return;
  // The restaurant has changed meanwhile.
  if (menuNumberOf(store) !== restaurantNumber) return;
  if (found) showMenu(store, found.menu);
  if (found?.isFresh) keepMenu(store, { restaurantNumber, menu: found.menu });
  store.loading = { menuList: false };
  if (failure) {
    store.appMessages.showError(
      "Error Loading Menu 1",
      "We could not load menu at this time. Please try again",
    );
  }
}

async function findMenu(store: MenuList, restaurantNumber: string) {
  const { currentChannel: channel, opensBeforeMenu: noSpinner, rootStore } = store;
  const text = await rootStore.platformUtil.getFromSessionStorage(menuKey);
  const kept = readJson(text, isKeptMenu);
  if (kept?.restaurantNumber === restaurantNumber) return { menu: kept.menu, isFresh: false };
  const request = { restaurantNum: restaurantNumber, channel, noSpinner };
  return { menu: await ApiServices.Menu.getMenu(request), isFresh: true };
}

/** Stores the menu once the app is idle, because it is large. */
const keepMenu = ({ rootStore }: MenuList, menu: KeptMenu) =>
  whenIdle(() =>
    inBackground(rootStore.platformUtil.saveInSessionStorage(menuKey, JSON.stringify(menu))),
  );

function showMenu(store: MenuList, menu: Menu) {
  const { menuListModel, menuDetailModel, orderHistoryModel } = store;
  menuListModel.setMenuDetailData(menu);
  orderHistoryModel.setMenuDetailData(menu);
  store.menuList = menu;
  menuDetailModel.setMenuListData(menuListModel.menulistItems);
  store.analyticsModel.menuListMap = Object.fromEntries(menuDetailModel.menulistMap);
  store.searchModel.setMenuListData(menu);
  orderHistoryModel.updateOrderHistoryForReorderEachItem();
  const { recentOrder } = orderHistoryModel;
  if (recentOrder) inBackground(preparePastOrder(store, recentOrder.orderId));
}

/** Removes the menu, so that the next restaurant doesn't show it. */
export function dropMenu(store: MenuList) {
  store.menuList = null;
  store.menuListModel.setMenuDetailData(null);
  store.orderFacts.unavailableItems = null;
}

/** Loads the restaurant's sold-out dishes. The menu works without them. */
export async function loadAvailability(store: MenuList) {
  const { restaurantId, restaurantNumber } = store;
  const isNeeded = !store.fromConfirmation && !store.fromPrivateDining && !store.fromRestDetails;
  if (!isNeeded || !restaurantId) return;
  const [failure, items] = await handle(ApiServices.Menu.get86edItemIds(restaurantNumber));
  if (failure || store.restaurantNumber !== restaurantNumber) return;
  store.orderFacts.unavailableItems = items;
  if (!items) return;
  const { analyticsModel } = store;
  analyticsModel.dispatchUnavailableItemsEvent(restaurantId, restaurantNumber, items.productIds);
}
