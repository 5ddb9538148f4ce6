import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import { removeLines } from "../cart/change-lines";
import { loadCart } from "../cart/keep-order";
import type { DialogDescription } from "../dialog";
import type { MenuList } from "../menu-list";
import { openRestaurantSearch } from "../restaurant/open-search";
import { finishRestaurantChange } from "../times/another-day";
import { setOrderTime } from "../times/set-time";

/** A cart line whose dish isn't available. */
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
    okBtnOnClick: () => void continueWithout(store, lines),
    cancelBtnText: "Cancel",
    cancelBtnOnClick: () => void cancelChange(store),
  },
});

/** Removes the lines from the cart, and finishes the change that they blocked. */
export async function continueWithout(store: MenuList, lines: RefusedLine[]) {
  await removeLines(store, lines);
  await setOrderTime(store, undefined, false);
  await finishRestaurantChange(store);
  await loadCart(store);
}

/** Cancels a change of restaurant or time. */
export async function cancelChange(store: MenuList) {
  const { orderSettingsModel, timeModel } = store;
  const { currentRestaurant } = orderSettingsModel;
  orderSettingsModel.setResturantSelectedForChangeNumber(null);
  timeModel.resetTimeModel();
  await store.fetchTimes(timeModel.ownTime);
  if (!currentRestaurant) await openRestaurantSearch(store);
}
