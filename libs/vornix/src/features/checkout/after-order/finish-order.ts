import { runInAction, when } from "mobx";
import type { Root } from "vornix/core/root";
import { watchArrival } from "vornix/features/orders/arrival/watch-arrival";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import type { PlacedOrder } from "../submission/find-order";
import { sentOrdersOf } from "../submission/sent-orders";
import { cleanUpAfterOrder } from "./clean-up";
import { openConfirmation } from "./open-confirmation";

/**
 * Cleans up after a placed order and opens its confirmation. Works without a checkout store, too,
 * for an order that was sent before the app started.
 */
export async function finishOrder(rootStore: Root, order: PlacedOrder, emailId?: string) {
  const { checkout, orderPayment, platformUtil, user } = rootStore;
  const { orderId, orderType } = order;
  const isToGoDelivery = orderType === ORDER_TYPES.TOGO_DELIVERY;
  sentOrdersOf(rootStore).confirm(orderId);
  // If the order is found late, the selected gift cards may be for the next one.
  if (checkout?.cartOrder?.orderId === orderId) orderPayment?.spendGiftCards();
  runInAction(() => {
    checkout?.cancelCapacityError();
    if (!isToGoDelivery) return;
    if (checkout) checkout.locationModel.deliveryAddressTwo = "";
    user.userProfileModel.setSuiteSynced("false");
  });
  await ignoreFailure(cleanUpAfterOrder(rootStore, orderId));
  // If the app has reloaded meanwhile, its new stores look for the order.
  if (rootStore.orderPayment !== orderPayment) return;

  // These run in the background. The confirmation opens even if they fail.
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  const isFetched = !isToGoDelivery && orderType !== ORDER_TYPES.ORDER_AHEAD;
  if (isApp && isFetched) inBackground(watch(rootStore, order, emailId));
  if (user.isLoggedIn) inBackground(renewProfile(rootStore));
  // In the app, the confirmation screen forgets the order once the guest has seen it.
  if (!isApp) await sentOrdersOf(rootStore).forget(orderId);
  inBackground(openConfirmation(rootStore, orderId, orderType));
}

/** Watches for the guest's arrival. Starts again if the restaurant loads shortly afterwards. */
async function watch(rootStore: Root, { checkReferencePOS, orderId }: PlacedOrder, email?: string) {
  const begin = () => watchArrival(rootStore, checkReferencePOS, orderId, email);
  const isLocated = () => Boolean(rootStore.restaurant?.detail);
  await begin();
  if (isLocated()) return;
  const [isTooLate] = await handle(when(isLocated, { timeout: 30_000 }));
  if (isTooLate) return;
  await begin();
  // Only now is it known whether the restaurant offers curbside pickup.
  await rootStore.curbside?.fetchCurbsideCheckSummary();
}

async function renewProfile({ user }: Root) {
  const profile = await user.getCurrentUserProfile();
  if (profile) user.userProfile = profile;
}
