import { briefLabel } from "vornix/features/cart/times/time-labels";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { displayDateDIPO } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";

const { CATERING_DELIVERY, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

const names: Record<number, string | undefined> = {
  [CATERING_DELIVERY]: "Delivery",
  [TOGO_DELIVERY]: "Delivery",
  [ORDER_AHEAD]: "Order Ahead",
};

/** How the order is handed over, and when: `["Pickup", "Today, Mar 5ᵗʰ 3:15 PM"]`. */
export function orderLine({ menuListModel, orderSettingsModel, timeModel }: MenuList) {
  const { orderType } = menuListModel;
  const name = names[orderType ?? 0] ?? "Pickup";
  // A courier's time changes all the while.
  if (orderType === TOGO_DELIVERY) return [name];
  const { isDineInEnabled } = orderSettingsModel;
  return [name, isDineInEnabled ? displayDateDIPO() : briefLabel(timeModel.displayDate)];
}
