import type { Root } from "vornix/core/root";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";

export interface Visit {
  restaurantNum: string | number;
  /** On the waitlist, if the guest stands there. */
  visitId?: string;
  source?: string;
  kind?: string;
}

/**
 * An order for a table begins with an empty cart, so a guest who has dishes to go is asked first,
 * where it begins: links lead there as well as buttons.
 */
export function askBeforePreOrder(
  { appMessages, menuList, user }: Root,
  proceed: () => void,
  decline?: () => void,
) {
  const { itemCount, orderTypeValue } = user.sessionDetails?.orderContext ?? {};
  const dishes = menuList?.cartModel.noOfCartItems ?? itemCount;
  if (!dishes || orderTypeValue === ORDER_TYPES.ORDER_AHEAD) return proceed();
  appMessages.showError(
    t("error.title.switch_location_to_togo_for_vm", "Switch Order Type?"),
    t(
      "error.subtitle.switch_togo_to_order_ahead",
      "Order Ahead will start a new order, and your cart will be cleared. Would you like to continue?",
    ),
    null,
    {
      okBtnText: t("error.cta.ok.switch_location_to_togo_for_vm", "YES, CONTINUE"),
      okBtnOnClick: proceed,
      cancelBtnText: t("error.cta.cancel.switch_location_to_togo_for_vm", "CANCEL"),
      cancelBtnOnClick: decline,
      undismissible: true,
    },
  );
}

/**
 * Begins an order for a table. It moves to the table's restaurant, so it takes its turn among the
 * changes of restaurant: another one at the same time would make a to-go order of it.
 */
export function beginPreOrder(root: Root, { restaurantNum, visitId, source, kind }: Visit) {
  const begin = async () => {
    await root.initComponent("DineInOrder");
    await root.dineInOrder?.initiateDineInOrder(restaurantNum, visitId, source, kind);
  };
  return root.menuList ? root.menuList.restaurantChanges.next(begin) : begin();
}
