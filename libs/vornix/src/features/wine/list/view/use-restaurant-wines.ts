import { useCallback, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { handle } from "vornix/foundation/handle";

/**
 * Loads the wines of the current restaurant, and loads again when the restaurant changes. `isHere`
 * is true once the wines can be shown. The component must be an observer.
 */
export function useRestaurantWines() {
  const root = useStore();
  const { wineList } = root;
  const number = knownOrderRestaurant(root)?.restaurantNumber;
  const [failedNumber, setFailedNumber] = useState<typeof number>();
  const load = useCallback(async () => {
    if (!number || !wineList) return;
    setFailedNumber(undefined);
    const [failure] = await handle(wineList.wineListSelectLocation(number));
    if (failure) setFailedNumber(number);
  }, [number, wineList]);
  useEffect(() => void load(), [load]);

  const model = wineList?.wineListModel;
  const isOfHere = !number || String(model?.restaurantNumber) === String(number);
  const isHere = Boolean(model?.winesObjectForUI && model.activeCategory && isOfHere);
  return {
    isHere,
    hasFailed: !isHere && failedNumber !== undefined && failedNumber === number,
    load: () => void load(),
  };
}
