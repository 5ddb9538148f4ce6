import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { showDialog } from "../dialog";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { sendTimeAndRestaurant } from "./set-time";

/** Switches a delivery to pickup. If this fails, shows a dialog and resolves with false. */
export async function switchToPickup(
  store: MenuList,
  restaurantNumber = store.rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber,
): Promise<boolean> {
  const { orderSettingsModel, timeModel, rootStore } = store;
  orderSettingsModel.toggleDeliveryToPickupConfirmationLoader(true);
  try {
    const date = timeModel.deliveryDateForPickupSwitch;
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
    // The response has already updated the session's order, so a failed refresh doesn't matter.
    await ignoreFailure(rootStore.user.updateSession());
    orderSettingsModel.showTimeSidebar = false;
    return true;
  } catch {
    showSwitchError(store, "Something went wrong", "Delivery to pickup switch failed");
    return false;
  } finally {
    orderSettingsModel.toggleDeliveryToPickupConfirmationLoader(false);
  }
}

/**
 * Shows an error. If the delivery's time has passed, another dialog then asks what to do with the
 * order.
 */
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

/** Asks what to do with a delivery whose time has passed. */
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
