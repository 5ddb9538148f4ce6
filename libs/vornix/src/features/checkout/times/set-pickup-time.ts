import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import { ERecentTimeSelectionFromAPI } from "vornix/api/types/user-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import type { UnavailableItem } from "../../cart/items/unavailable-items-model";
import type { Checkout } from "../checkout";

/** Moves the order to another time; without one, to that of the chosen slot. */
export async function setPickupTime(
  store: Checkout,
  ignoresAsap: boolean,
  time: number | undefined,
): Promise<boolean> {
  const { timeModel, rootStore, appMessages } = store;
  const wished = time ?? timeModel.currentTimeSlot?.startTimeInMs;
  if (wished === undefined) {
    timeModel.handleInvalidModel(appMessages);
    return false;
  }
  const isAsap = !ignoresAsap && Boolean(timeModel.isAsapSelected);
  const { user, common } = rootStore;
  const token = await user.getTokenSilentIfLoggedIn();
  const [failure] = await handle<void, UIError>(
    store.orderChanges.next(async () => {
      const { Times } = ApiServices;
      const answer = await Times.setOrderPickupTime(
        new Date(wished),
        common.orderID,
        token,
        isAsap,
      );
      runInAction(() => {
        timeModel.setTimeModalShown(false);
        timeModel.setPickupTimeResponse(answer);
        timeModel.setRecentTimeSelectionFromAPi(ERecentTimeSelectionFromAPI.SET_PICKUP_TIME_API);
      });
    }),
  );
  if (failure) {
    store.unavailableItemsModel.submitErrorHandler(failure);
    store._handleOrderPickupTimeError(failure, await user.getTokenSilentIfLoggedIn());
    return false;
  }
  inBackground(store.lotSideApiHandler());
  if (!timeModel.isCapacityError) store.determinePaymentMethods();
  return true;
}

/** On the phone, dishes that can't be had then are the matter of the dialog that the cart shows. */
export function showRefusedTime(store: Checkout, error: UIError, token: Token) {
  const { timeModel, appMessages } = store;
  const { code, message, unavailableItems } = error.errors?.[0] ?? {};
  timeModel.setTimeModalShown(false);
  if (!store.isApp && unavailableItems?.length) {
    offerToGoOnWithout(store, unavailableItems as UnavailableItem[], token);
  }
  if (!code) return;
  const title = t("checkout.orderPickupTimeError.title", "Something Went Wrong");
  appMessages.showError(title, message);
}

function offerToGoOnWithout(store: Checkout, items: UnavailableItem[], token: Token) {
  const title = t("checkout.itemsNotAvailablePickupTime.title", "Item(s) Not Available.");
  const message = t(
    "error.items_not_available_info_checkout",
    "Sorry! One or more items in your order are currently unavailable. If you continue, the following item(s) will be removed from your cart.",
  );
  const names = items.map(({ displayName }) => displayName);
  store.appMessages.showError(title, message, names, {
    undismissible: true,
    okBtnText: "Continue",
    okBtnOnClick: () => inBackground(goOnWithout(store, items, token)),
    isRichText: true,
    i18ResourceString: "error.items_not_available_info",
    normalHtml: getUnavailableItemsForError(items),
  });
}

async function goOnWithout(store: Checkout, items: UnavailableItem[], token: Token) {
  const { timeModel, rootStore } = store;
  const { orderID: orderId } = rootStore.common;
  await Promise.allSettled(
    items.map(({ id }) => ApiServices.Cart.deleteItem(token, { orderId, commerceId: id })),
  );
  const slot = timeModel.currentTimeSlot;
  await ApiServices.Times.setOrderPickupTime(
    new Date(slot?.startTimeInMs ?? Date.now()),
    orderId,
    token,
    !slot && Boolean(timeModel.isAsapSelected),
  );
  rootStore.platformUtil.redirectToURL("/menu");
}
