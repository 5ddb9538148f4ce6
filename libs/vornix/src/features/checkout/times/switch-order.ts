import ApiServices from "vornix/api/api-services";
import { FETCH_TIME_TYPE } from "vornix/features/ordering/fetch-time-type";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Checkout } from "../checkout";

/** Changes a delivery to a pickup. Shows an error if that fails. */
export async function switchToPickup(store: Checkout, opensMenu: boolean, byAddress: boolean) {
  const { appMessages, timeModel, rootStore } = store;
  const { platformUtil } = rootStore;
  try {
    const date = timeModel.deliveryDateForPickupSwitch;
    if (!(await store.fetchTimes(false, date, FETCH_TIME_TYPE.PICKUP_SWITCH, true))) {
      throw new Error("No times for the pickup");
    }
    const start = timeModel.availableSlots[0]?.startTimeInMs;
    if (start === undefined) appMessages.showError("Error", "No pickup time available.");
    else await pickUpAt(store, start);
    if (!opensMenu) return;
    if (byAddress) platformUtil.goToURL("/menu");
    else platformUtil.navigateToRoute("/menu");
  } catch (failure) {
    Logger.log(failure);
    appMessages.showError("Something went wrong", "Delivery to pickup switch failed");
  }
}

async function pickUpAt(
  { rootStore, cartOrder, orderChanges }: Checkout,
  start: ClockTime<number>,
) {
  const { user } = rootStore;
  const { restaurantNum, orderId } = cartOrder ?? {};
  await orderChanges.next((token) =>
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
  // The order is a pickup even if the session can't be reloaded.
  await ignoreFailure(user.updateSession());
}

/** Updates the delivery cookie, and opens the menu. */
export async function leaveOrder({ rootStore, cartOrder }: Checkout) {
  const { user, platformUtil } = rootStore;
  const token = await user.getTokenSilentIfLoggedIn();
  const [failure] = await handle(
    ApiServices.Cart.updateDeliveryCookie(cartOrder?.orderId ?? "", token),
  );
  if (failure) Logger.log(failure);
  platformUtil.redirectToURL("/menu");
}
