import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { PickupMethod } from "vornix/foundation/payment-flow";
import type { Checkout } from "../checkout";

/**
 * Sets which pickup methods the restaurant offers for the order, and selects one that is offered.
 */
export function offerPickupMethods(
  { pickupInfoModel, pickupMethodModel }: Checkout,
  atCar: boolean,
  inRestaurant: boolean,
  notifiesRestaurant: boolean,
) {
  runInAction(() => {
    pickupInfoModel.lotSidePickupAvailable = atCar;
    pickupInfoModel.inRestaurantPickupAvailable = inRestaurant || !atCar;
    if (!atCar) {
      pickupMethodModel.pickupMethod = PickupMethod.IN_RESTAURANT;
      return;
    }
    pickupInfoModel.isCurbsideNotificationEnabled = notifiesRestaurant;
    if (!inRestaurant || !pickupMethodModel.pickupMethod) {
      pickupMethodModel.pickupMethod = PickupMethod.LOTSIDE;
    }
  });
}

/** Reloads whether curbside pickup is available. */
export async function reloadCurbside(store: Checkout) {
  const { cartOrder, checkoutAttributes, rootStore, timeModel } = store;
  if (!cartOrder || timeModel.isDeliveryOrder) return;
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  const atCar = await ApiServices.Restaurant.checkLotsideAvailable(cartOrder.orderId, token);
  offerPickupMethods(
    store,
    Boolean(atCar),
    Boolean(checkoutAttributes?.isInRestaurantPickupAvailable),
    Boolean(checkoutAttributes?.isCurbsideNotificationEnabled),
  );
}
