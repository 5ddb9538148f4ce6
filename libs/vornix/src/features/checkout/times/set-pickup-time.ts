import ApiServices from "vornix/api/api-services";
import type { UIError } from "vornix/api/errors/ui-error";
import type { UnavailableItem } from "vornix/features/cart/items/unavailable-items-model";
import { changeTime } from "vornix/features/cart/times/change-time";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import type { Checkout } from "../checkout";
import { offerWallets } from "../choice/wallet-offer";
import { reloadCurbside } from "./curbside";

/** Moves the order to `time`, or to the selected slot if there is no `time`. */
export async function setPickupTime(
  store: Checkout,
  ignoresAsap = false,
  time?: ClockTime<number>,
): Promise<boolean> {
  const { timeModel, rootStore, appMessages } = store;
  if (time === undefined && !timeModel.isValid) {
    timeModel.handleInvalidModel(appMessages);
    return false;
  }
  const { wanted } = timeModel;
  const isSoonest = wanted.isSoonest && !ignoresAsap;
  const change = changeTime(rootStore, timeModel, { time: time ?? wanted.time, isSoonest });
  const [failure] = await handle<void, UIError>(change);
  if (failure) {
    showRefusedTime(store, failure);
    // In the app, this opens the cart. With the time sheet still open, the new time would be lost.
    store.unavailableItemsModel.submitErrorHandler(failure);
    return false;
  }
  timeModel.setTimeModalShown(false);
  if (!timeModel.isCapacityError) offerWallets(store);
  // The order may be sent right afterwards.
  await ignoreFailure(reloadCurbside(store));
  return true;
}

/**
 * Shows that the order can't have the new time, and selects its old time again. If only some dishes
 * are unavailable at the new time, the site offers to remove them instead. In the app, the cart
 * lists them.
 */
export function showRefusedTime(store: Checkout, error: UIError) {
  const { timeModel, appMessages } = store;
  const { message, unavailableItems } = error.errors?.[0] ?? {};
  timeModel.setTimeModalShown(false);
  if (unavailableItems?.length && (!store.isApp || message)) {
    if (!store.isApp) offerToRemoveItems(store, unavailableItems as UnavailableItem[]);
    return;
  }
  timeModel.choice.drop();
  inBackground(store.fetchTimes());
  const unable = "We couldn't change the time of your order. Please try again.";
  appMessages.showError(
    t("checkout.orderPickupTimeError.title", "Something Went Wrong"),
    message || t("checkout.orderPickupTimeError.message", unable),
  );
}

function offerToRemoveItems(store: Checkout, items: UnavailableItem[]) {
  const title = t("checkout.itemsNotAvailablePickupTime.title", "Item(s) Not Available.");
  const message = t(
    "error.items_not_available_info_checkout",
    "Sorry! One or more items in your order are currently unavailable. If you continue, the following item(s) will be removed from your cart.",
  );
  const names = items.map(({ displayName }) => displayName);
  store.appMessages.showError(title, message, names, {
    undismissible: true,
    okBtnText: "Continue",
    okBtnOnClick: () => inBackground(continueWithout(store, items)),
    isRichText: true,
    i18ResourceString: "error.items_not_available_info",
    normalHtml: getUnavailableItemsForError(items),
  });
}

async function continueWithout(store: Checkout, items: UnavailableItem[]) {
  const { timeModel, rootStore } = store;
  const { orderID: orderId } = rootStore.common;
  // Covers the page until the browser has loaded the menu.
  rootStore.refreshInProgress = true;
  await store.orderChanges.next(async (token) => {
    await Promise.allSettled(
      items.map(({ id }) => ApiServices.Cart.deleteItem(token, { orderId, commerceId: id })),
    );
    const { time, isSoonest } = timeModel.wanted;
    const change = ApiServices.Times.setOrderPickupTime(time, orderId, token, isSoonest);
    // Without the new time, the guest still has to leave this page, which shows the removed items.
    await ignoreFailure(change);
  });
  rootStore.platformUtil.redirectToURL("/menu");
}
