import ApiServices from "vornix/api/api-services";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { toMoment } from "vornix/foundation/dates";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { onRestaurantClock } from "vornix/foundation/time-zones";
import type { MenuList } from "../menu-list";

/** The storage key of the time at which the driver is expected at the restaurant. */
const estimateKey = storageKeys.CREATE_QUOTE_PICKUPETA;

/** Starts the checkout on the server, and opens the checkout screen for the order's type. */
export async function beginCheckout(store: MenuList) {
  if (!(await startServerCheckout(store))) return;
  const { platformUtil, user } = store.rootStore;
  const isDineIn = user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.ORDER_AHEAD;
  const path = isDineIn ? "/order-ahead/checkout" : "/commerce/checkout";
  if (store.isApp) platformUtil.navigateToRoute(path);
  else platformUtil.redirectToURL(path);
}

/**
 * Resolves with true if the checkout has started on the server. Otherwise, shows why not, or asks
 * for the missing address or another time.
 */
export async function startServerCheckout(store: MenuList): Promise<boolean> {
  const { cartModel, orderSettingsModel, timeModel, rootStore } = store;
  const { common, platformUtil, user } = rootStore;
  const isDelivery = orderSettingsModel.isTogoDeliveryOrder;
  cartModel.setIsCheckoutLoading(true);
  try {
    const { address1, scheduledSelected } = user.sessionDetails?.deliveryGroup ?? {};
    const isTimeOver = scheduledSelected && !timeModel.isValidDeliveryDate;
    // A delivery loses its address when it moves to another restaurant. A chosen time that is over
    // can be replaced after the address.
    if (isDelivery && (!address1 || isTimeOver)) {
      platformUtil.navigateToRoute("/delivery/togo-delivery-address");
      return false;
    }
    const requestedPickupDateTime = isDelivery ? await pickupByDriver(store) : undefined;
    if (isDelivery && !requestedPickupDateTime) {
      common.showDeliveryErrorPopUp(TOGO_DELIVERY_ERROR_POP_UP_TYPE.ERROR_ORDER_FAILED);
      return false;
    }
    // Waits for pending changes of the order, such as a dish that is being added.
    await store.orderChanges.next((jwtToken) =>
      ApiServices.Cart.initiateCheckout({
        jwtToken,
        orderId: common.orderID,
        requestedPickupDateTime,
        shouldOverrideErrorCodes: isDelivery,
        scheduledSelected: user.sessionDetails?.deliveryGroup?.scheduledSelected,
        asapSelected: isDelivery ? timeModel.togoDeliveryAsapSelected : null,
      }),
    );
    return true;
  } catch (failure) {
    if (store.isApp && platformUtil.navHistory()?.name === "CheckoutStack") platformUtil.goBack();
    inBackground(store._showCheckoutError(failure));
    return false;
  } finally {
    cartModel.setIsCheckoutLoading(false);
  }
}

/** Returns when the driver picks up the order, or undefined if no time is known. */
async function pickupByDriver(store: MenuList): Promise<ClockTime | undefined> {
  const { timeModel, rootStore } = store;
  const isFetched = await store.fetchTimes(undefined, undefined, true);
  const slot = timeModel.firstAvailableSlot;
  if (!isFetched || !slot) return undefined;
  if (timeModel.extDeliveryScheduledEnabled && !timeModel.isASAPSelected) {
    const estimate = await rootStore.platformUtil.getFromLocalStorage(estimateKey);
    const clock = rootStore.user.sessionDetails?.restaurantDetails;
    if (estimate && toMoment(estimate).isValid()) return onRestaurantClock(estimate, clock);
  }
  return new Date(slot.startTimeInMs);
}
