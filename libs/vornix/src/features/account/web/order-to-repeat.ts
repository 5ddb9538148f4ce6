import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";

const key = storageKeys.ORDER_TO_REPEAT;

/** Opens the page of past orders, which has stores of its own: the tab remembers the order for it. */
export async function reorder({ menuList, platformUtil }: Root) {
  const order = menuList?.orderHistoryModel.selectedOrderId;
  if (order) await platformUtil.saveInSessionStorage(key, order);
  platformUtil.navigateToRoute("/reorder");
}

/** For that page: the order chosen on the account's page starts open. */
export async function openOrderToRepeat({ menuList, platformUtil }: Root) {
  const order = await platformUtil.getFromSessionStorage(key);
  if (!order || !menuList) return;
  menuList.orderHistoryModel.selectedOrderId = order;
  await platformUtil.removeFromSessionStorage(key);
}
