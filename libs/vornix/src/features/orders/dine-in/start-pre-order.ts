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
  const [failure] = await handle(start(store, visit));
  if (!failure) return;
  const { title, message, additionalMessages, options } = describeFailedStart(
    store,
    failure,
    visit.restaurantNumber,
  );
  store.rootStore.appMessages.showError(title, message, additionalMessages, options);
}

async function start({ rootStore }: DineInOrder, visit: Visit) {
  const { restaurantNumber, visitId, source, kind } = visit;
  const { common, user, menuList } = rootStore;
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
  if (statusCode !== 200 || !order) return;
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

/** Opens the menu. Only a dine-in order at the closed restaurant ends, and others keep their dishes. */
function leaveClosed({ rootStore, dineInToPickupSwitch }: DineInOrder, closed?: string | number) {
  const { orderContext, restaurantDetails } = rootStore.user.sessionDetails ?? {};
  const { restaurantNumber } = restaurantDetails ?? {};
  const isDineIn = orderContext?.orderTypeValue === ORDER_TYPES.ORDER_AHEAD;
  if (isDineIn && String(restaurantNumber) === String(closed ?? restaurantNumber)) {
    void dineInToPickupSwitch();
  } else rootStore.platformUtil.redirectToURL("/menu");
}

/**
 * Returns the dialog for an order that couldn't be started. `restaurantNumber` defaults to the
 * current order's.
 */
export function describeFailedStart(
  store: DineInOrder,
  failure: unknown,
  restaurantNumber?: string | number,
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
        () => leaveClosed(store, restaurantNumber),
      );
    default:
      return dialog(
        t("error.dipo.init.failed.title", "Something went wrong"),
        t("error.dipo.init.failed.message", "Please click the button below to reload the page."),
        goHome,
      );
  }
}
