import moment from "moment";
import { loadTimes } from "vornix/features/cart/times/load-times";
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
  const { rootStore, timeModel } = store;
  const { orderContext, restaurantDetails } = rootStore.user.sessionDetails ?? {};
  if (!orderContext) return false;
  const isNewest = store.timeLoads.start();
  const { failure } = await loadTimes(rootStore, timeModel, {
    restaurantNumber: restaurantDetails?.restaurantNumber,
    day: request.date ?? timeModel.selectedDay,
    orderType: request.isForPickup ? ORDER_TYPES.TOGO_PICKUP : orderContext.orderTypeValue,
    orderId: orderContext.orderId,
    isRealTime: request.isRealTime,
    isOutdated: () => !isNewest(),
  });
  if (!isNewest()) return store.newestTimes;
  if (failure) {
    if (timeModel.isTimeModalShown && !timeModel.areSlotsAvailable) {
      store.appMessages.showError(
        t("checkout.fetchTimesFailed.title", "Error"),
        t("checkout.fetchTimesFailed.message", "Error Fetching Time Slots."),
      );
    }
    return false;
  }
  if (!request.triesNextDay || timeModel.areSlotsAvailable) return true;
  const date = moment(request.date).add(1, "day");
  return fetchTimes(store, { ...request, date, triesNextDay: false });
}
