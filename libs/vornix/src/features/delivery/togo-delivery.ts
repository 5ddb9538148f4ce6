import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { servicesNow } from "vornix/foundation/services-clock";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import { deliveryRequest } from "./courier-requests";
import type { Delivery } from "./delivery";
import { DeliveryModeType } from "./delivery-model";
import { saveQuotedRestaurant } from "./quoted-restaurant";

/**
 * Finds a restaurant that delivers to the address and its first free time today, and shows the
 * quote for it. On the web, guests may choose the time first.
 */
export async function quoteForAddress(store: Delivery) {
  const { deliveryModel, timeModel, rootStore, isApp } = store;
  const { platformUtil } = rootStore;
  const isSameAddress = store.watchAddress();
  deliveryModel.forgetQuote();
  timeModel.choice.slot = null;
  const restaurant = await store.restaurants.find();
  if (!restaurant || !isSameAddress()) return;

  const { restaurantNumber } = restaurant;
  const hasTimes = (await store.times.loadToday({ restaurantNumber })) === true;
  if (!isSameAddress()) return;
  if (!isApp && deliveryModel.extDeliveryScheduledEnabled) {
    platformUtil.navigateToRoute("/delivery/togo-date-and-time");
    return;
  }
  const slot = hasTimes ? timeModel.firstAvailableSlot : null;
  if (!slot) {
    store.showOrderFailed();
    rootStore.user.analyticsModel.dispatchTogoDeliveryErrorEvent(
      "Togo Delivery Quote - Times Unavailable",
      "Your order cannot be placed at this time",
    );
    return;
  }
  if (!(await store.createQuote(new Date(slot.startTimeInMs)))) return;
  const page = isApp ? "/DeliveryRestaurantAndTime" : "/delivery/togo-delivery-show-quote";
  platformUtil.navigateToRoute(page);
}

/**
 * Handles the continue button of the page for choosing a time: gets a quote, or accepts the one
 * that is shown.
 */
export async function quoteOrConfirm(store: Delivery) {
  const { deliveryModel, timeModel } = store;
  const isLater = deliveryModel.deliveryMode === DeliveryModeType.LATER;
  // The day of an earlier choice may still be selected.
  const isToday = moment(timeModel.selectedDay).isSame(deliveryModel.restaurantNow, "day");
  if (!isLater && !isToday) await store.times.loadToday({});
  const slot = isLater ? timeModel.selectedSlot : timeModel.firstAvailableSlot;
  if (deliveryModel.showQuote) await store.confirmTogoDelivery();
  else if (slot || isLater)
    await store.createQuote(new Date(slot?.startTimeInMs ?? timeModel.restaurantNow));
  else store.showOrderFailed();
}

/** The time that the guest has chosen. Undefined for a delivery as soon as possible. */
const chosenStart = ({ deliveryModel, timeModel }: Delivery) =>
  deliveryModel.deliveryMode === DeliveryModeType.LATER
    ? timeModel.selectedSlot?.startTimeInMs
    : undefined;

/**
 * Orders the courier, then opens the menu. Renews an expired quote first. Without a quote, it does
 * what the address page's continue button does.
 */
export async function confirmDelivery(store: Delivery, startTimeInMs = chosenStart(store)) {
  const { deliveryModel, timeModel } = store;
  const shown = deliveryModel.togoDeliveryQuote;
  if (!shown) return store.onDeliveryAddressContinue();
  const hasExpired = Date.parse(shown.expires ?? "") < servicesNow();
  const needsTimes = hasExpired || !timeModel.areSlotsAvailable;
  if (startTimeInMs === undefined && needsTimes) await store.times.loadToday({});
  const start =
    startTimeInMs ?? timeModel.firstAvailableSlot?.startTimeInMs ?? timeModel.restaurantNow;
  const quote = hasExpired ? await store.createQuote(new Date(start)) : shown;
  if (quote && (await createDelivery(store, new Date(start), quote))) openMenu(store);
}

/** Resolves to whether the courier has been ordered. */
async function createDelivery(store: Delivery, time: ClockTime<Date>, quote: DeliveryQuote) {
  const { deliveryModel, rootStore } = store;
  const address = deliveryModel.selectedUserLocation;
  const position = address && (await store.places.locate(address));
  if (!position) return false;
  const request = deliveryRequest(store, time, address, position, quote);
  const { Delivery } = ApiServices;
  const [failure, details] = await handle(
    rootStore.common.orderChanges.next(() => Delivery.createExternalDelivery(request)),
  );
  if (failure) {
    refuseDelivery(store, failure);
    return false;
  }
  deliveryModel.setTogoDeliveryOrderDetails(details);
  const restaurantNumber = String(request.restaurantNum);
  await saveQuotedRestaurant(rootStore.platformUtil, { quoteId: quote.quoteId, restaurantNumber });
  // Replaces a suite that was typed at the checkout before.
  rootStore.user.userProfileModel.setSuiteSynced("false");
  // The courier has been ordered even if this fails. A second try would order another one.
  const [sessionFailure] = await handle(rootStore.user.updateSession());
  if (sessionFailure) Logger.log(sessionFailure);
  return true;
}

function refuseDelivery(store: Delivery, failure: Error) {
  const items = firstErrorOf(failure).unavailableItems as RefusedItem[] | undefined;
  if (items?.length) offerToRemoveItems(store, items);
  else store.deliveryModel.setShowTogoDeliveryUnavailableErrorModal(true);
  store.reportFailure(failure);
}

/** An item of the cart that isn't available at this restaurant or time. */
interface RefusedItem {
  id: string;
  displayName: string;
}

function offerToRemoveItems(store: Delivery, items: RefusedItem[]) {
  const title = t("checkout.itemsNotAvailablePickupTime.title", "Item(s) Not Available.");
  store.appMessages.showError(title, null, null, {
    undismissible: true,
    isRichText: true,
    i18ResourceString: "error.items_not_available_info",
    normalHtml: getUnavailableItemsForError(items),
    okBtnText: "Continue",
    okBtnOnClick: async () => {
      await ignoreFailure(removeItems(store, items));
      await store.confirmTogoDelivery();
    },
    cancelBtnText: "Cancel",
    cancelBtnOnClick: () => openMenu(store),
  });
}

async function removeItems({ rootStore, isApp }: Delivery, items: RefusedItem[]) {
  if (isApp) return rootStore.menuList?.handleUnavailableItemsModalCTAClick?.(items);
  const { common } = rootStore;
  return common.orderChanges.next((token) =>
    Promise.allSettled(
      items.map(({ id }) =>
        ApiServices.Cart.deleteItem(token, { orderId: common.orderID, commerceId: id }),
      ),
    ),
  );
}

function openMenu({ rootStore, isApp }: Delivery) {
  const { platformUtil, menuList } = rootStore;
  if (!isApp) return platformUtil.goToURL("/menu");
  if (menuList) menuList.orderSettingsModel.showRestaurantSearchModal = false;
  return platformUtil.navigateToRoute("/menu");
}
