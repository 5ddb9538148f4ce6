import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { keysForgottenAt } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { removeOrderFromSession } from "vornix/features/checkout/after-order/clean-up";
import {
  reportAndKeepLooking,
  reportOrderAfterReload,
  untilReloaded,
} from "vornix/features/checkout/after-order/find-sent-orders";
import { showMissingDetails } from "vornix/features/checkout/forms/missing-details";
import { hasMovedElsewhere, showOrderMoved } from "vornix/features/checkout/start/moved-order";
import {
  showOrderInDoubt,
  unknownOutcomeDialog,
} from "vornix/features/checkout/submission/find-order";
import { sendOrder, unpaidCode } from "vornix/features/checkout/submission/send-order";
import { ordersUnderWay, sentOrdersOf } from "vornix/features/checkout/submission/sent-orders";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { DineInOrder } from "./dine-in-order";
import { openConfirmation } from "./leave-checkout";
import { loadCheckout } from "./open-checkout";
import { preOrderRequest } from "./pre-order-request";

/**
 * Submits the order. Ignores further presses while the order is being sent, and after it is placed.
 * A dialog shows a failure.
 */
export async function submitPreOrder(store: DineInOrder) {
  const { dineInOrderModel: model, contactInfoModel, rootStore } = store;
  const orderId = store.cartOrder?.orderId;
  // The button can still be pressed while the confirmation slides over the checkout.
  if (model.isOrderSubmitting || (orderId && orderId === store.placedOrderId)) return;
  if (!contactInfoModel.isContactInfoValid) return showMissingFields(store);
  model.isOrderSubmitting = true;
  const { user } = rootStore;
  const underWay = ordersUnderWay(rootStore);
  if (orderId) underWay.add(orderId);
  const [failure, placed] = await handle(send(store));
  const hasReloaded = rootStore.user !== user;
  if (placed && hasReloaded) {
    inBackground(reportOrderAfterReload(rootStore, placed.orderId));
  } else if (placed) {
    store.placedOrderId = orderId;
    if (sentOrdersOf(rootStore).claim(placed.orderId)) await confirm(store, placed.orderId);
  } else {
    if (hasReloaded) await untilReloaded(rootStore);
    await reportAndKeepLooking(rootStore, orderId ?? "", () => showFailure(store, failure));
    // Another device may have changed the order, and with it the total.
    if (!hasReloaded && firstErrorOf(failure).code === unpaidCode)
      inBackground(loadCheckout(store));
  }
  if (orderId) underWay.delete(orderId);
  model.isOrderSubmitting = false;
}

async function confirm(store: DineInOrder, orderId: string) {
  const { menuList, platformUtil, user } = store.rootStore;
  sentOrdersOf(store.rootStore).confirm(orderId);
  await ignoreFailure(platformUtil.clearLocalStorage(keysForgottenAt("order")));
  if (store.isApp) await forgetCart(store);
  else await sentOrdersOf(store.rootStore).forget(orderId);
  await openConfirmation(store, orderId);
  // Reloads the member's past orders, which now include this one.
  if (store.isApp && user.isLoggedIn && menuList) inBackground(menuList._processUserProfile(true));
}

/** Thrown if another device has moved the order. It wasn't sent. */
class OrderMoved extends Error {
  override name = "OrderMoved";
}

async function send(store: DineInOrder) {
  const { cartOrder, rootStore } = store;
  const request = preOrderRequest(store);
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  const shown = { cartOrder, rootStore, restaurantNumber: cartOrder?.restaurantNum };
  if (await hasMovedElsewhere(shown)) throw new OrderMoved();
  return sendOrder(rootStore, request, token, () =>
    ApiServices.Cart.submitDineInOrder(request, token),
  );
}

function showFailure(store: DineInOrder, failure: unknown) {
  const { rootStore, cartOrder } = store;
  if (failure instanceof OrderMoved) return showOrderMoved(store);
  if (failure instanceof UnknownOutcome) return showOrderInDoubt(rootStore, cartOrder?.orderId);
  const { title, message } = store.parseSubmitError(failure);
  store.appMessages.showError(title, message);
}

/**
 * Refreshes the session, which still has the placed order as its cart. If that fails, removes the
 * order from the session here, and retries in the background.
 */
async function forgetCart(store: DineInOrder) {
  const { user } = store.rootStore;
  // The confirmation waits for this.
  const [failure] = await handle(withinTime(user.refreshSessionDetails(), 5_000));
  if (!failure) return;
  removeOrderFromSession(store.rootStore, store.cartOrder?.orderId);
  inBackground(renewSession(store.rootStore));
}

async function renewSession({ user }: Root, pauses = [1, 5, 20, 60]) {
  for (const seconds of pauses) {
    await new Promise((next) => setTimeout(next, seconds * 1000));
    const [failure] = await handle(user.refreshSessionDetails());
    if (!failure) return;
  }
}

export const describeFailedOrder = (failure: unknown) =>
  failure instanceof UnknownOutcome
    ? unknownOutcomeDialog()
    : { title: "Order Submit Failed", message: firstErrorOf(failure).message || "Try Again" };

function showMissingFields(store: DineInOrder) {
  const { rootStore, contactInfoModel } = store;
  const { appMessages, platformUtil } = rootStore;
  showMissingDetails(appMessages, "checkout.contactInfoModel.contactInfoInvalid", () => {
    store.submitCount += 1;
    // Scrolls after the form has rendered its error messages.
    setTimeout(() => void platformUtil.scrollToElement(contactInfoModel.componentRef), 150);
  });
}
