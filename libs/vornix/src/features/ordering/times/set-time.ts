import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { LocationTimeUIError } from "vornix/api/errors/ui-error";
import type { UnavailableItem } from "vornix/features/cart/items/unavailable-items-model";
import { changeTime } from "vornix/features/cart/times/change-time";
import type { WantedTime } from "vornix/features/cart/times/chosen-time";
import { formatAMPM, formatDate } from "vornix/foundation/dates";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { isFinalRefusal } from "../errors/final-refusal";
import type { MenuList } from "../menu-list";
import { returnToOwnTime } from "./own-time";

/**
 * Sets the order's time, by default to the selected one. If this fails, shows a dialog and resolves
 * with false.
 */
export async function setOrderTime(
  store: MenuList,
  time?: ClockTime | null,
  validateCartItems = true,
): Promise<boolean> {
  try {
    if (store.rootStore.common.orderID) await sendTime(store, time, validateCartItems);
    else {
      await sendTimeAndRestaurant(store, time);
      store.orderSettingsModel.setPickupDatetimeselected(true);
    }
    return true;
  } catch (failure) {
    const { unavailableItems, message } = firstErrorOf(failure);
    if (store.isApp && failure instanceof LocationTimeUIError && unavailableItems?.length) {
      const { unavailableItemsModel } = store;
      unavailableItemsModel.setUnavailableProducts(unavailableItems as UnavailableItem[], message);
      unavailableItemsModel.setDisplayUnavailableItemIssueModal(true);
    } else {
      inBackground(store._showOrderPickupTimeError(failure));
      const isChosen = !time && Boolean(store.rootStore.common.orderID);
      if (isChosen && isFinalRefusal(failure)) inBackground(returnToOwnTime(store));
    }
    return false;
  }
}

export async function sendTime(
  store: MenuList,
  time: ClockTime | null | undefined,
  validateCartItems: boolean,
) {
  const { timeModel, rootStore } = store;
  const wanted = wantedTime(store, time);
  await changeTime(rootStore, timeModel, wanted, validateCartItems);
  store.orderSettingsModel.setPickupDatetimeselected(true);
  store.analyticsModel.dispatchSetOrderPickupTimeEvent(
    formatDate(wanted.time),
    formatAMPM(wanted.time),
    timeModel.isSoonestChosen,
  );
}

/** Sets the order's restaurant, time and type in one request. */
export async function sendTimeAndRestaurant(
  store: MenuList,
  time?: ClockTime | null,
  restaurantNumber?: string | number,
  orderType = store.orderSettingsModel.orderType,
) {
  const { orderSettingsModel, timeModel, rootStore } = store;
  const number = restaurantNumber ?? orderSettingsModel.currentRestaurant?.restaurantNumber;
  if (!number) return;
  const wanted = wantedTime(store, time);
  const { user } = rootStore;
  await store.orderChanges.next(async (token) => {
    const response = await ApiServices.Times.setOrderRestaurantAndPickupTime(
      wanted.time,
      number,
      rootStore.common.orderID,
      token,
      wanted.isSoonest,
      false,
      orderType,
    );
    if (response?.order) {
      const { restaurantNumber: known = number } = user.sessionDetails?.restaurantDetails ?? {};
      // With the previous restaurant's time zone, the new time might seem to have passed.
      if (String(known) !== String(number)) await ignoreFailure(user.updateSession());
      user.updateSessionOrderContext(response);
      rootStore.common.orderID = response.order.orderId;
      timeModel.setOrderID(response.order.orderId);
    } else timeModel.order.confirmed = wanted;
    timeModel.choice.drop();
  });
  store.analyticsModel.dispatchSetOrderPickupTimeAndLocationEvent(
    restaurantNumber ?? orderSettingsModel.currentRestaurantId,
    number,
    formatDate(wanted.time),
    formatAMPM(wanted.time),
    timeModel.isSoonestChosen,
    { "&&events": `event161:${store.cartModel.orderId}` },
  );
}

/** Returns the given time, or else the selected one, which can be "as soon as possible". */
const wantedTime = ({ timeModel }: MenuList, time?: ClockTime | null): WantedTime =>
  time ? { time, isSoonest: false } : timeModel.wanted;
