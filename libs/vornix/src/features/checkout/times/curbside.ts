import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { PickupMethod } from "vornix/foundation/payment-flow";
import type { Checkout } from "../checkout";

/** Guests wait in the car or come in, as far as the restaurant offers it for this order. */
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

/** A new time may change what the restaurant offers to guests who come for their order. */
export async function askForCurbside(store: Checkout) {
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
