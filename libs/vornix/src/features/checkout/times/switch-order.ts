import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { FETCH_TIME_TYPE } from "../../menu/menu-list/fetch-time-type";
import type { Checkout } from "../checkout";

/** A guest who gives up on the delivery picks the order up, at about the same time. */
export async function switchToPickup(store: Checkout, opensMenu: boolean, byAddress: boolean) {
  const { timeModel, rootStore } = store;
  const { user, platformUtil } = rootStore;
  try {
    const date = timeModel.deliveryDateForPickupSwitch;
    const hasTimes = await store.fetchTimes(false, date, FETCH_TIME_TYPE.PICKUP_SWITCH, true);
    // Without an answer, the slots are still those of the delivery.
    const start = hasTimes ? timeModel.availableSlots[0]?.startTimeInMs : undefined;
    if (start !== undefined) {
      const token = await user.getTokenSilentIfLoggedIn();
      const { restaurantNum, orderId } = store.cartOrder ?? {};
      await store.orderChanges.next(() =>
        ApiServices.Times.setOrderRestaurantAndPickupTime(
          new Date(start),
          restaurantNum,
          orderId,
          token,
          false,
          false,
          ORDER_TYPES.TOGO_PICKUP,
        ),
      );
      await user.updateSession();
    }
    if (!opensMenu) return;
    if (byAddress) platformUtil.goToURL("/menu");
    else platformUtil.navigateToRoute("/menu");
  } catch (failure) {
    Logger.log(failure);
  }
}

/** For the web site, which goes on with a cart of its own. */
export async function leaveOrder({ rootStore, cartOrder }: Checkout) {
  const { user, platformUtil } = rootStore;
  const token = await user.getTokenSilentIfLoggedIn();
  const [failure] = await handle(
    ApiServices.Cart.updateDeliveryCookie(cartOrder?.orderId ?? "", token),
  );
  if (failure) Logger.log(failure);
  platformUtil.redirectToURL("/menu");
}
