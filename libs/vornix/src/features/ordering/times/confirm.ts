import { formatAMPM, formatDate } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { isFinalRefusal } from "../errors/final-refusal";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { openRestaurantSearch } from "../restaurant/open-search";

/* The sheet in which the guest confirms restaurant and time before adding a dish. */

/** Opens the sheet. `pending` waits for the confirmation. */
export async function askToConfirm(store: MenuList, pending: () => Promise<unknown>) {
  const { orderSettingsModel, timeModel } = store;
  timeModel.resetTimeModel();
  await store.fetchTimes();
  orderSettingsModel.showOrderSettingsConfirmationModal = true;
  store.pendingAction = pending;
}

/**
 * Saves the confirmed restaurant and time, and runs the waiting action unless `skipsPending` is
 * set.
 */
export async function confirmPlaceAndTime(store: MenuList, skipsPending = false) {
  const { orderSettingsModel, timeModel } = store;
  orderSettingsModel.toggleConfirmTimeLocationLoader(true);
  timeModel.syncAsapSelectionData();
  const [failure] = await handle(store.setOrderPickupTimeAndLocation());
  orderSettingsModel.toggleConfirmTimeLocationLoader(false);
  if (failure) {
    await store._showOrderPickupTimeError(failure);
    // The sheet may still be open, so its times are reloaded.
    if (isFinalRefusal(failure)) {
      inBackground(store.fetchTimes(timeModel.selectedDay, FETCH_TIME_TYPE.USER_ACTION));
    }
    return;
  }
  const pending = store.pendingAction;
  store.pendingAction = null;
  orderSettingsModel.showOrderSettingsConfirmationModal = false;
  orderSettingsModel.setLocationTimeConfirmData(true);
  if (!skipsPending) await pending?.();
}

/**
 * Opens the sheet of a dish with options. If restaurant and time aren't confirmed yet, asks for
 * that first.
 */
export async function openQuickAdd(
  store: MenuList,
  productId: string,
  type = "quick-add",
  isFrom = "menu-list",
) {
  const { menuListModel, orderSettingsModel, analyticsModel } = store;
  menuListModel.setQuickAddItemData({ productId, type, isSimpleProduct: false, isFrom });
  if (orderSettingsModel.locationTimeConfirmed) {
    menuListModel.toggleShowQuickAddMenuCustomizationModal(true);
    return;
  }
  await askToConfirm(store, () => store.addToCart(productId, type, false, isFrom));
  menuListModel.setCurrentAddToCartLoadingItemID();
  analyticsModel.dispatchDisplayModalEvent(
    "Show pickup details",
    "Display the pickup details",
    "ConfirmPickupDetails",
  );
}

export function changeRestaurantInstead(store: MenuList) {
  const { timeModel, rootStore } = store;
  void openRestaurantSearch(store);
  const start = timeModel.selectedSlot?.startTimeInMs;
  store.analyticsModel.dispatchLocationConfirmChangeEvent(
    store.restaurantId,
    store.restaurantNumber,
    true,
    formatDate(timeModel.selectedDay),
    start ? formatAMPM(start) : undefined,
    false,
    rootStore.user.sessionDetails?.orderContext?.orderTypeValue,
    false,
  );
}

export function changeTimeInstead({ orderSettingsModel, timeModel, analyticsModel }: MenuList) {
  orderSettingsModel.showOrderSettingsConfirmationModal = false;
  orderSettingsModel.showTimeSidebar = true;
  const start = timeModel.selectedSlot?.startTimeInMs;
  analyticsModel.dispatchTimeConfirmChangeEvent(
    formatDate(timeModel.selectedDay),
    start ? formatAMPM(start) : undefined,
    timeModel.isSoonestChosen,
  );
}
