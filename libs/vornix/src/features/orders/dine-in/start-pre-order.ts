import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { FETCH_TIME_TYPE } from "vornix/features/ordering/fetch-time-type";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import type { DineInOrder } from "./dine-in-order";

interface Visit {
  restaurantNumber: string | number;
  /** The id of the guest's visit, if they are on the waitlist. */
  visitId?: string;
  source?: string;
  kind?: string;
}

/** Starts a dine-in order, or continues the current one. Shows a dialog if that fails. */
export async function startPreOrder(store: DineInOrder, visit: Visit) {
  const [refusal, order] = await handle(requestOrder(store, visit));
  const [failure] = order ? await handle(showOrder(store, visit, order)) : [refusal];
  if (!failure) return;
  const { title, message, additionalMessages, options } = describeFailedStart(
    store,
    failure,
    refusal ? visit.restaurantNumber : undefined,
  );
  store.rootStore.appMessages.showError(title, message, additionalMessages, options);
}

/** Moves the current dine-in order to the restaurant, or creates one there. */
async function requestOrder({ rootStore }: DineInOrder, visit: Visit) {
  const { restaurantNumber, visitId, source, kind } = visit;
  const { common, user } = rootStore;
  const type = user.sessionDetails?.orderContext?.orderTypeValue;
  const known = type === ORDER_TYPES.ORDER_AHEAD ? common.orderID : null;
  const token = await user.getTokenSilentIfLoggedIn();
  const { statusCode, order } = await ApiServices.DineInOrder.initiateDineInOrder(
    known,
    restaurantNumber,
    visitId,
    source,
    kind,
    token,
  );
  return statusCode === 200 ? order : undefined;
}

/** Gives the order today's first free time, and shows it. */
async function showOrder(
  { rootStore }: DineInOrder,
  { restaurantNumber }: Visit,
  order: { orderId: string; orderType: number },
) {
  const { common, user, menuList } = rootStore;
  common.orderID = order.orderId;
  if (menuList) {
    const { orderSettingsModel, timeModel } = menuList;
    orderSettingsModel.setOrderTypeValue(order.orderType);
    const isFetched = await loadToday(menuList, restaurantNumber);
    const now = isFetched ? timeModel.restaurantLocalTime : timeModel.restaurantNow;
    const slot = isFetched ? timeModel.firstAvailableSlot : null;
    const time = slot?.startTimeInMs ?? now;
    await menuList.setOrderPickupTimeAndLocation(time, restaurantNumber);
  }
  await user.refreshSessionDetails();
  if (menuList) menuList.orderSettingsModel.showRestaurantSearchModal = false;
}

/**
 * Loads today's times. The restaurant's date is known only from the first response, so a second
 * request may be needed.
 */
async function loadToday({ timeModel, fetchTimes }: MenuList, restaurantNumber: string | number) {
  const load = (day: Date) =>
    fetchTimes(day, FETCH_TIME_TYPE.DINE_IN_FLOW, false, restaurantNumber);
  const assumed = timeModel.restaurantNow;
  const isLoaded = await load(assumed);
  const today = new Date(timeModel.restaurantLocalTime);
  return isLoaded && !moment(today).isSame(assumed, "day") ? load(today) : isLoaded;
}

/** Ends a dine-in order at the closed restaurant. Any other order keeps its dishes. */
function leaveClosed(store: DineInOrder, closed: string | number) {
  const { platformUtil, user } = store.rootStore;
  const { orderContext, restaurantDetails } = user.sessionDetails ?? {};
  const isDineIn = orderContext?.orderTypeValue === ORDER_TYPES.ORDER_AHEAD;
  const isThere = String(restaurantDetails?.restaurantNumber) === String(closed);
  if (isDineIn && isThere) void store.dineInToPickupSwitch();
  else platformUtil.redirectToURL("/menu");
}

/**
 * Returns the dialog for an order that couldn't be started. `refusedBy` is the restaurant's number
 * if the order hasn't moved there.
 */
export function describeFailedStart(
  store: DineInOrder,
  failure: unknown,
  refusedBy?: string | number,
) {
  const goHome = () => store.rootStore.platformUtil.navigateToRoute("/home");
  const dialog = (title: string, message: string, okBtnOnClick: () => void) => ({
    title,
    message,
    additionalMessages: null,
    options: { undismissible: true, okBtnText: "Ok", okBtnOnClick },
  });
  switch (firstErrorOf(failure).code) {
    case "ORDER_AHEAD_NOT_AVAILABLE":
      return dialog(
        "Order Ahead Not Available",
        "Pre ordering for dine-in is not available at this location",
        goHome,
      );
    case "CRT473":
      return dialog(
        t("error.dipo.init.failed.rest_closed.title", " "),
        t("error.dipo.init.failed.rest_closed.message", "Restaurant is closed."),
        () => {
          if (refusedBy === undefined) void store.dineInToPickupSwitch();
          else leaveClosed(store, refusedBy);
        },
      );
    default:
      return dialog(
        t("error.dipo.init.failed.title", "Something went wrong"),
        t("error.dipo.init.failed.message", "Please click the button below to reload the page."),
        goHome,
      );
  }
}
