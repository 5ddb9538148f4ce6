import type { Root } from "vornix/core/root";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";

export interface Visit {
  restaurantNum: string | number;
  /** The id of the guest's visit, if they are on the waitlist. */
  visitId?: string;
  source?: string;
  kind?: string;
}

/**
 * Asks for confirmation if the cart has dishes of a to-go or catering order. `proceed` starts the
 * dine-in order.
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
 * Starts or continues a dine-in order. First waits for pending changes of restaurant, which could
 * turn the order into a to-go order.
 */
export function beginPreOrder(root: Root, { restaurantNum, visitId, source, kind }: Visit) {
  const begin = async () => {
    await root.initComponent("DineInOrder");
    await root.dineInOrder?.initiateDineInOrder(restaurantNum, visitId, source, kind);
  };
  return root.menuList ? root.menuList.restaurantChanges.next(begin) : begin();
}
