import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import type { MenuList } from "../menu-list";
import { searchAgain } from "./search-places";

/** Called if a restaurant's waitlist is closed. */
export async function offerOtherRestaurant(store: MenuList) {
  const { menuListModel, isApp, rootStore } = store;
  if (menuListModel.showRestStatusFlag) {
    await showWaitlistUnavailable(store);
    return;
  }
  await searchAgain(store);
  menuListModel.showRestStatusFlag = true;
  if (isApp) rootStore.platformUtil.navigateToRoute("/LocationChangeOverlay");
}

export async function showWaitlistUnavailable(store: MenuList): Promise<never> {
  await searchAgain(store);
  store.appMessages.showError(
    ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG,
    "Waitlist currently unavailable, please try again later.",
    [],
    { okBtnText: "OK", okBtnOnClick: () => store.rootStore.platformUtil.goBack() },
  );
  throw Errors.CREATE_WAITLIST;
}
