import { firstErrorOf } from "vornix/api/errors/first-error";
import { changeFailed, type DialogDescription, genericDialog } from "../dialog";
import { describeRefusedLines, type RefusedLine } from "../errors/unavailable-lines";
import type { MenuList } from "../menu-list";
import { describeLaterPickup } from "../times/another-day";

const noTimeToday = "CRT499";
const noDelivery = "CRT449";

/** True if the guest may still finish the change in a dialog, with `finishRestaurantChange`. */
export function isFinishedByDialog(failure: unknown): boolean {
  const { code, unavailableItems } = firstErrorOf(failure);
  return code === noTimeToday || Boolean(unavailableItems?.length);
}

/** Returns the dialog for a failed change of restaurant. */
export async function describeChangeError(
  store: MenuList,
  failure: unknown,
  restaurantNumber: string | number,
): Promise<DialogDescription | null | undefined> {
  const { code, message, unavailableItems } = firstErrorOf(failure);
  if (code === "CRT410" || code === "CRT416") {
    return { ...genericDialog(message), title: changeFailed().title };
  }
  if (code === noTimeToday) return describeLaterPickup(store);
  if (code === noDelivery) {
    return store.handleExternalDeliveryNotEnabled(false, false, restaurantNumber);
  }
  if (unavailableItems?.length) {
    return describeRefusedLines(store, unavailableItems as RefusedLine[]);
  }
  return changeFailed();
}
