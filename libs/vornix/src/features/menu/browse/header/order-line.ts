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

/** Returns the header's texts for the order, such as `["Pickup", "Today, 3:15 PM"]`. */
export function orderLine({ menuListModel, orderSettingsModel, timeModel }: MenuList) {
  const { orderType } = menuListModel;
  const name = names[orderType ?? 0] ?? "Pickup";
  // The header shows no time for to-go deliveries.
  if (orderType === TOGO_DELIVERY) return [name];
  const { isDineInEnabled } = orderSettingsModel;
  return [name, isDineInEnabled ? displayDateDIPO() : briefLabel(timeModel.displayDate)];
}
