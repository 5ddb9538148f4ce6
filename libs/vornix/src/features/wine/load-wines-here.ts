import type { Root } from "vornix/core/root";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";

/**
 * Loads the wine list of the current restaurant. Returns true on success, and shows an error if the
 * request fails.
 */
export async function loadWinesHere(root: Root) {
  const { wineList, appMessages } = root;
  const { restaurantNumber } = knownOrderRestaurant(root) ?? {};
  if (!wineList || !restaurantNumber) return false;
  const [failure] = await handle(wineList.wineListSelectLocation(restaurantNumber));
  if (failure) {
    appMessages.showError(
      ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG,
      "Couldn't fetch Wine List",
      null,
      { okBtnText: "Okay" },
    );
  }
  return !failure;
}
