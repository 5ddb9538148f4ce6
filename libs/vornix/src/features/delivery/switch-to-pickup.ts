import ApiServices from "vornix/api/api-services";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { Delivery } from "./delivery";

type RestaurantNumber = string | number;

export async function pickUpAt(store: Delivery, restaurantNumber?: RestaurantNumber) {
  const { rootStore, appMessages, isTogo } = store;
  const openMenu = () => rootStore.platformUtil.navigateToRoute("/menu");
  if (isTogo && (!restaurantNumber || isPickupAt(store, restaurantNumber))) return openMenu();
  const goBackToDelivery = rememberDelivery(store);
  try {
    const isPickup = restaurantNumber && (await setFirstTimeToday(store, restaurantNumber));
    if (isPickup || isTogo) openMenu();
    if (isPickup) return;
    goBackToDelivery();
    appMessages.showError("Error", "No pickup time available.");
  } catch {
    goBackToDelivery();
    showSwitchError(store);
  }
}

export async function pickUpInstead(store: Delivery) {
  const { deliveryModel, rootStore, appMessages, isApp } = store;
  const { previousRestaurantNumber } = deliveryModel;
  const goBackToDelivery = rememberDelivery(store);
  try {
    const isUnchanged = !previousRestaurantNumber || isPickupAt(store, previousRestaurantNumber);
    if (!isUnchanged && !(await setFirstTimeToday(store, previousRestaurantNumber))) {
      appMessages.showError("Error", "No pickup time available.");
    }
    const page = isApp ? "/home" : "/order-online?orderType=delivery";
    rootStore.platformUtil.navigateToRoute(page);
  } catch {
    goBackToDelivery();
    showSwitchError(store);
  }
}

/** Sets the order's restaurant, and opens the menu. */
export async function moveOrder(store: Delivery, restaurantNumber: RestaurantNumber) {
  const { common, user, platformUtil } = store.rootStore;
  try {
    const order = {
      validateCartItems: true,
      asapSelected: false,
      restaurantNum: restaurantNumber,
      orderId: common.orderID,
      orderType: user.sessionDetails?.orderContext?.orderTypeValue ?? 0,
    };
    await common.orderChanges.next((token) => ApiServices.Restaurant.updateLocation(order, token));
    await user.updateSession();
    platformUtil.navigateToRoute("/menu");
  } catch {
    showSwitchError(store);
  }
}

/** Returns whether the order is still a pickup at this restaurant, with a time in the future. */
function isPickupAt({ rootStore, timeModel }: Delivery, restaurantNumber: RestaurantNumber) {
  const { orderContext, restaurantDetails } = rootStore.user.sessionDetails ?? {};
  const time = orderContext?.actualPickupDateTime;
  return (
    orderContext?.orderTypeValue === ORDER_TYPES.TOGO_PICKUP &&
    String(restaurantDetails?.restaurantNumber) === String(restaurantNumber) &&
    Boolean(time && time > timeModel.restaurantNow)
  );
}

/**
 * Makes the order a pickup at the restaurant, at today's first free time. Resolves to false if
 * there is none.
 */
async function setFirstTimeToday(store: Delivery, restaurantNumber: RestaurantNumber) {
  const { deliveryModel, timeModel, rootStore } = store;
  const times = await store.times.loadToday({ isPickup: true, restaurantNumber });
  if (times !== true) throw new Error("No times for the pickup");
  const slot = timeModel.firstAvailableSlot;
  if (!slot) return false;
  const start = new Date(slot.startTimeInMs);
  const { Times } = ApiServices;
  await rootStore.common.orderChanges.next((token) =>
    Times.setOrderRestaurantAndPickupTime(start, restaurantNumber, store.orderId, token),
  );
  deliveryModel.forgetQuote();
  // The next delivery must not be offered the pickup's times.
  store.times.drop();
  await rootStore.user.updateSession();
  return true;
}

/**
 * Returns a function to call if the switch to pickup fails. It selects the previous day again, and
 * reloads the delivery's times.
 */
function rememberDelivery({ timeModel, times }: Delivery) {
  const day = timeModel.selectedDay;
  return () => {
    times.drop();
    timeModel.choice.showDay(day);
    void times.load({});
  };
}

function showSwitchError({ appMessages }: Delivery) {
  appMessages.showError("Something went wrong", "Delivery to pickup switch failed");
}
