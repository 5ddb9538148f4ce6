import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { showDialog } from "../dialog";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { sendTimeAndRestaurant } from "./set-time";

/** Makes a pickup of a delivery, at the time that it had if possible. Answers whether it is one. */
export async function switchToPickup(
  store: MenuList,
  restaurantNumber = store.rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber,
): Promise<boolean> {
  const { orderSettingsModel, timeModel, rootStore } = store;
  orderSettingsModel.toggleDeliveryToPickupConfirmationLoader(true);
  try {
    timeModel.selectedCalendarDate = timeModel.deliveryDateForPickupSwitch;
    const date = timeModel.selectedCalendarDate;
    const { PICKUP_SWITCH } = FETCH_TIME_TYPE;
    if (!(await store.fetchTimes(date, PICKUP_SWITCH, false, restaurantNumber))) {
      throw new Error("No times for the pickup");
    }
    const slot = timeModel.firstAvailableSlot;
    if (!slot) {
      showSwitchError(store, "Error", "No pickup time available.");
      return false;
    }
    const start = new Date(slot.startTimeInMs);
    const { TOGO_PICKUP } = ORDER_TYPES;
    await sendTimeAndRestaurant(store, start, restaurantNumber, TOGO_PICKUP);
    // The answer has told the session already; whatever else has changed can wait.
    await handle(rootStore.user.updateSession());
    orderSettingsModel.showTimeSidebar = false;
    return true;
  } catch {
    showSwitchError(store, "Something went wrong", "Delivery to pickup switch failed");
    return false;
  } finally {
    orderSettingsModel.toggleDeliveryToPickupConfirmationLoader(false);
  }
}

/** A delivery whose time has passed can't stay as it is, so another question follows. */
function showSwitchError(store: MenuList, title: string, message: string) {
  const isOver = !store.timeModel.isValidDeliveryDate;
  showDialog(store, {
    title,
    message,
    options: {
      okBtnText: "OK",
      undismissible: isOver,
      okBtnOnClick: () => {
        if (isOver) askAboutLateDelivery(store);
      },
    },
  });
}

/** On the phone, "Continue" only closes: catering is ordered on the web site. */
export function askAboutLateDelivery(store: MenuList) {
  showDialog(store, {
    title: t("error.cateringdelivery_invalidtime_modal_title", "Continue Delivery Order"),
    message: t(
      "error.cateringdelivery_invalidtime_modal_desc",
      "Your existing delivery order will be moved to the next available date if you wish to continue.",
    ),
    additionalMessages: [],
    options: {
      undismissible: true,
      okBtnText: "Continue",
      okBtnOnClick: () =>
        store.rootStore.platformUtil.redirectToURL("/delivery/catering-delivery-address"),
      cancelBtnText: "Order Pickup Instead",
      cancelBtnOnClick: () => void store.deliveryToPickupSwitch(),
    },
  });
}
