import moment from "moment";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { Checkout } from "../checkout";

const key = storageKeys.RECENT_ORDER_DETAILS;

interface RecentOrder {
  id: string;
  emailId: string;
  /** A timestamp in milliseconds. */
  orderTime: number;
}

const isOrderList = (value: unknown): value is RecentOrder[] => Array.isArray(value);

/** Adds the order to the stored list of recent orders, and removes those older than six months. */
export async function keepRecentOrder({ rootStore }: Checkout, order: RecentOrder) {
  const { platformUtil, menuList } = rootStore;
  const [, text] = await handle(platformUtil.getFromLocalStorage(key));
  const orders = [...(readJson(text, isOrderList) ?? []), order];
  const oldest = moment().subtract(6, "months").valueOf();
  const recent = orders.filter(({ orderTime }) => orderTime > oldest);
  try {
    await platformUtil.saveInLocalStorage(key, JSON.stringify(recent));
    await menuList?.fetchRecentOrdersFromLocalStorage();
  } catch (failure) {
    Logger.log(failure);
  }
}
