import { runInAction } from "mobx";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { renewQuote } from "../times/delivery-quote";
import { setPickupTime } from "../times/set-pickup-time";

/** Returns whether the restaurant still offers the time that the checkout shows. */
export async function isTimeOffered(store: Checkout) {
  const { timeModel } = store;
  if (store.isToGoDelivery) return true;
  const { due, restaurantNow } = timeModel;
  // MobX keeps the time while the page shows it, even if it has passed.
  const isOver = due && due.time <= restaurantNow.getTime();
  if (timeModel.isOwnTimeOffered && !isOver) return true;
  if (!(await store.fetchTimes(true))) throw new Error("No times for the order's day");
  return timeModel.isOwnTimeOffered;
}

/**
 * Called if the order's time isn't available any more. Moves the order to the next free time, or
 * else to the last one of the day, and opens the sheet with the times. To-go deliveries get a
 * pop-up or a dialog instead.
 */
export async function offerFreeSlot(store: Checkout) {
  if (store.isReplaced) throw new Error("The sheet with the times is gone");
  const { timeModel } = store;
  await store.fetchTimes(true);
  const { availableSlots, ownTime } = timeModel;
  if (store.isToGoDelivery) {
    await offerLaterDelivery(store, availableSlots[0]);
    return;
  }
  timeModel.isCapacityError = true;
  const next =
    availableSlots.find(({ startTimeInMs }) => startTimeInMs >= ownTime) ?? availableSlots.at(-1);
  if (next) {
    timeModel.choice.slot = next;
    await setPickupTime(store, true);
  }
  timeModel.setTimeModalShown(true);
}

async function offerLaterDelivery(
  store: Checkout,
  first: Checkout["timeModel"]["availableSlots"][number] | undefined,
) {
  const { timeModel, rootStore, appMessages } = store;
  timeModel.setIsTOGODeliveryCapacityError(true);
  if (!first) {
    const { ERROR_ORDER_FAILED } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
    rootStore.common.showDeliveryErrorPopUp(ERROR_ORDER_FAILED);
    return;
  }
  if (rootStore.user.sessionDetails?.deliveryGroup?.scheduledSelected) {
    // Don't await this: it waits for the guest's choice in a sheet.
    inBackground(renewQuote(store));
    return;
  }
  timeModel.choice.slot = first;
  appMessages.showError(
    t("error.togoDelivery_checkout.capacityError_titleText", "Delivery Time Update"),
    t(
      "error.togoDelivery_checkout.capacityError_bodyText",
      'The estimated delivery time has changed. Please select "place order" to receive an updated delivery time.',
    ),
    null,
    { okBtnText: "OK" },
  );
}

/** Keeps the order's new time, and forgets a day at which the guest has only looked. */
export function closeFullSlotSheet(store: Checkout) {
  const { timeModel } = store;
  runInAction(() => {
    if (timeModel.isTimeModalShown && timeModel.dropChoice()) inBackground(store.fetchTimes());
    timeModel.setTimeModalShown(false);
    timeModel.isCapacityError = false;
  });
}

/** Places the order for the free time that the guest has accepted in the sheet. */
export async function resubmitAtFreeSlot(store: Checkout) {
  const { timeModel, appMessages } = store;
  if (!timeModel.isValid) {
    timeModel.handleInvalidModel(appMessages);
    return;
  }
  if (await setPickupTime(store, true)) void store.submitOrder(true);
}
