import moment from "moment";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { withoutCardNumbers } from "./kept-order";
import type { OrderConfirmation } from "./order-confirmation";

const ownOrdersKey = storageKeys.RECENT_ORDER_DETAILS_CLOUD;
const isList = (value: unknown): value is LastOrder[] => Array.isArray(value);

/** Adds the order to the past orders that are stored on the device. */
export async function keepForReorder(store: OrderConfirmation) {
  const { platformUtil, menuList } = store.rootStore;
  const placed = store.processLastOrderObject();
  if (!placed) return;
  const [, text] = await handle(platformUtil.getFromLocalStorage(ownOrdersKey));
  const others = (readJson(text, isList) ?? []).filter(
    (kept) => kept?.order && kept.order.orderId !== placed.order?.orderId,
  );
  const oldest = moment().subtract(6, "months").valueOf();
  const recent = [...others, placed].filter(
    ({ order }) => Number(order?.submittedDate ?? 0) > oldest,
  );
  try {
    const orders = JSON.stringify(recent.map(withoutCardNumbers));
    await platformUtil.saveInLocalStorage(ownOrdersKey, orders);
    await menuList?.fetchRecentOrdersFromLocalStorage();
  } catch (failure) {
    Logger.log(failure);
  }
}

/** Stores the order on the phone if it is the awaited one and can be picked up at the curb. */
export async function keepForCheckIn(store: OrderConfirmation) {
  const { platformUtil, curbside } = store.rootStore;
  const placed = store.processLastOrderObject();
  const awaited = await curbside?.checkIfCurbsideEnabled();
  if (!placed || !awaited?.enabled || !awaited.checkReference) return;
  if (awaited.orderId !== placed.order?.orderId) return;
  const order = JSON.stringify(withoutCardNumbers(placed));
  await platformUtil.saveInLocalStorage(awaited.checkReference, order);
  await curbside?.fetchCurbsideCheckSummary();
}
