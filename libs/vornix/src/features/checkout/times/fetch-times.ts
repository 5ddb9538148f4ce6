import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Checkout } from "../checkout";

interface TimesRequest {
  isRealTime: boolean;
  date: ClockTime | undefined;
  /** Loads pickup times even if the order is a delivery. */
  isForPickup: boolean;
  triesNextDay: boolean;
}

/**
 * Loads the times of a day into the time model. Resolves to true if they have loaded. If there is a
 * newer call by then, the response is dropped, and this resolves to the newer call's result.
 */
export async function fetchTimes(store: Checkout, request: TimesRequest): Promise<boolean> {
  const { user } = store.rootStore;
  const { orderContext, restaurantDetails } = user.sessionDetails ?? {};
  if (!orderContext) return false;
  const isNewest = store.timeLoads.start();
  const load = store.timeModel.loads.start();
  const day = request.date ?? store.timeModel.selectedDay;
  const orderType = request.isForPickup ? ORDER_TYPES.TOGO_PICKUP : orderContext.orderTypeValue;
  const token = await user.getTokenSilentIfLoggedIn();
  const [, times] = await handle(
    ApiServices.Times.getPickupTimes(
      token,
      restaurantDetails?.restaurantNumber,
      day,
      orderType,
      request.isRealTime,
      orderContext.orderId,
    ),
  );
  if (!isNewest()) return store.newestTimes;
  if (!times) return false;
  // The menu store may have loaded newer times meanwhile.
  if (!load.mayStore()) return true;
  try {
    store.timeModel.keepTimes(times, day, orderType);
  } catch {
    store.appMessages.showError(
      t("checkout.fetchTimesFailed.title", "Error"),
      t("checkout.fetchTimesFailed.message", "Error Fetching Time Slots."),
    );
    return false;
  }
  if (!request.triesNextDay || store.timeModel.areSlotsAvailable) return true;
  const date = moment(request.date).add(1, "day");
  return fetchTimes(store, { ...request, date, triesNextDay: false });
}
