import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import type { DialogDescription } from "../dialog";
import type { MenuList } from "../menu-list";
import { finishRestaurantChange } from "../times/another-day";

/** A line of the cart that the servers refuse for the restaurant and time that the guest wants. */
export interface RefusedLine {
  id?: string;
  displayName?: string;
}

export const describeRefusedLines = (store: MenuList, lines: RefusedLine[]): DialogDescription => ({
  title: "Item(s) Not Available.",
  options: {
    undismissible: true,
    isRichText: true,
    i18ResourceString: "error.items_not_available_info",
    normalHtml: getUnavailableItemsForError(lines),
    okBtnText: "Continue",
    okBtnOnClick: () => void store.handleUnavailableItemsModalCTAClick(lines),
    cancelBtnText: "Cancel",
    cancelBtnOnClick: () => void store.handleUnavailableItemsModalCancelClick(),
  },
});

/** The lines leave the cart, and the change that they stood against goes on. */
export async function goOnWithout(store: MenuList, lines: RefusedLine[]) {
  await store.deleteMultipleCartItem(lines);
  await store.setOrderPickupTime(undefined, false);
  await finishRestaurantChange(store);
  await store._loadCart();
}

/** The change is given up, and the order stays what it was. */
export async function giveUpChange(store: MenuList) {
  const { orderSettingsModel, timeModel } = store;
  const { currentRestaurant } = orderSettingsModel;
  orderSettingsModel.setResturantSelectedForChangeNumber(null);
  timeModel.resetTimeModel();
  await store.fetchTimes(timeModel.currentAPIPickupTime);
  if (!currentRestaurant) await store.openLocationSearchModal();
}
