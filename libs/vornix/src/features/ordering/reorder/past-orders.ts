import ApiServices from "vornix/api/api-services";
import { UIError } from "vornix/api/errors/ui-error";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { ProfileOrder } from "vornix/api/types/user-types";
import type { Messages } from "vornix/core/messages/messages";
import { openAccountRecord } from "vornix/core/persistence/account-record";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { withoutCardNumbers } from "vornix/features/orders/confirmation/kept-order";
import { inBackground } from "vornix/foundation/guards/in-background";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { loadOftenOrdered } from "../menu/guest-dishes";
import type { MenuList } from "../menu-list";

/* Loads the guest's past orders. Those of an account are cached on the device. */

const isList = <T>(value: unknown): value is T[] => Array.isArray(value);
const isDetailsMap = (value: unknown): value is Record<string, LastOrder | null> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Returns the list cached under `key`, or else loads and caches it. */
async function keptOrLoaded<T>(
  { rootStore }: MenuList,
  key: string,
  load: (token: string | null) => Promise<T[]>,
): Promise<T[]> {
  const { platformUtil, user } = rootStore;
  const record = await openAccountRecord(platformUtil, key);
  const kept = await record.read(isList<T>);
  if (kept) return kept;
  const loaded = await load(await user.getTokenSilentIfLoggedIn());
  inBackground(record.keep(loaded));
  return loaded;
}

export const loadOrderSummaries = (store: MenuList) =>
  keptOrLoaded(
    store,
    storageKeys.PROFILE_ORDER_HISTORY,
    async (token) => (await ApiServices.User.getProfileOrders(token)).orderSummary,
  );

export const loadOrderHistory = (store: MenuList) =>
  keptOrLoaded<LastOrder>(store, storageKeys.ORDER_HISTORY, async (token) =>
    ((await ApiServices.User.getOrderHistory(token)) ?? []).map(withoutCardNumbers),
  );

/** Loads the past orders and the often ordered dishes of a signed-in guest. */
export async function showOrdersOfAccount(store: MenuList) {
  const { orderHistoryModel, analyticsModel, appMessages, isApp } = store;
  store.isOrderHistoryLoading = true;
  store.areOrdersUnknown = true;
  try {
    const all = await loadOrderSummaries(store);
    const isKept = ({ orderType }: ProfileOrder) =>
      !isApp || orderType !== ORDER_TYPES.CATERING_DELIVERY;
    const orders = all.filter(isKept);
    orderHistoryModel.userProfileOrders = orders;
    store.areOrdersUnknown = false;
    orderHistoryModel.setInitialOrderHistoryForReorder(orders);
    if (orders[0]) inBackground(preparePastOrder(store, orders[0].orderId));
    analyticsModel.dispatchSetOrderHistoryDataEvent(all);
    await loadOftenOrdered(store);
  } catch (failure) {
    if (failure instanceof UIError) showFailure(appMessages);
  } finally {
    store.isOrderHistoryLoading = false;
  }
}

export const showFailure = (appMessages: Messages) =>
  appMessages.showError("Order History", "Unable to load Order History. Please try again.");

/** Shows signed-out guests the orders stored on their phone. */
export async function showOrdersOfPhone({ menuList, rootStore, orderHistoryModel }: MenuList) {
  if (rootStore.user.isLoggedIn) return;
  const [, text] = await handle(
    rootStore.platformUtil.getFromLocalStorage(storageKeys.RECENT_ORDER_DETAILS_CLOUD),
  );
  const orders = readJson(text, isList<LastOrder>);
  if (!orders || rootStore.user.isLoggedIn) return;
  const dateOf = ({ order }: LastOrder) => order?.submittedDate ?? 0;
  orderHistoryModel.setProfileOrdersAndHistoryForNonLoggedInUsersApp(
    orders.filter(Boolean).sort((a, b) => dateOf(b) - dateOf(a)),
  );
  // Without a menu, the orders are checked once it has loaded.
  if (menuList) orderHistoryModel.checkProfileOrderAvailabilityForNonLoggedInUsersApp();
}

/** Returns a past order with its dishes, from the cache if possible. */
export async function loadPastOrder(store: MenuList, orderId: string): Promise<LastOrder | null> {
  const { orderHistoryModel, rootStore } = store;
  const { platformUtil, user } = rootStore;
  orderHistoryModel.loadingOrderCount += 1;
  try {
    const record = await openAccountRecord(platformUtil, storageKeys.ORDER_HISTORY_DETAILS_NEW);
    const readKept = async () => (await record.read(isDetailsMap)) ?? {};
    const kept = (await readKept())[orderId];
    if (kept) return kept;
    const token = await user.getTokenSilentIfLoggedIn();
    const details = await ApiServices.Confirmation.getLastOrder(orderId, token);
    const toKeep = details && withoutCardNumbers(details);
    // Other orders may have been cached meanwhile.
    inBackground(record.keep({ ...(await readKept()), [orderId]: toKeep }));
    return details;
  } finally {
    orderHistoryModel.loadingOrderCount -= 1;
  }
}

/**
 * Loads a past order for its page. If the guest opens another one meanwhile, the response is
 * ignored.
 */
export async function openPastOrder(store: MenuList, orderId: string) {
  const { appMessages, orderHistoryModel, openedOrders } = store;
  const isNewest = openedOrders.start();
  orderHistoryModel.currentOrderHistoryItemSummary = null;
  const [, details] = await handle(loadPastOrder(store, orderId));
  if (!isNewest()) return;
  if (details) orderHistoryModel.currentOrderHistoryItemSummary = details;
  else showFailure(appMessages);
}

/**
 * Loads the dishes of an order in the list, and checks which are available. Skips an order that is
 * already checked, unless `force` is set.
 */
export async function preparePastOrder(store: MenuList, orderId: string, force = false) {
  const { orderHistoryModel } = store;
  const record = orderHistoryModel.orderHistoryForReorder?.find((each) => each.orderId === orderId);
  if (!record || (record.isOrderAlreadyDecoded && !force)) return;
  const details = await loadPastOrder(store, orderId);
  orderHistoryModel.setOrderHistoryForReorderEachItem(orderId, details);
}
