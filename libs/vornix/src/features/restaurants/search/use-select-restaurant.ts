import { useState } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { Logger } from "vornix/foundation/logger";
import { useLatest } from "vornix/ui/elements/use-latest";
import { moveOrderTo } from "./choose-restaurant";

/** What a screen does with the chosen restaurant. With nothing set, the order moves there. */
export interface SelectionOptions {
  /** Saves the choice as the guest's preferred restaurant. */
  isUpdatingPreferredLocation?: boolean;
  /** Called with the choice, instead of moving the order. */
  onRestaurantSelect?: (number: number | string, restaurant?: ListedRestaurant) => unknown;
  /** Also passes the restaurant's record to `onRestaurantSelect`. */
  isFormCreateAccountConfirmation?: boolean;
  /** "WINELIST" or "WINELOCKER" if the choice is for wines. */
  fromWine?: string;
  /** Called when the order is at the chosen restaurant. */
  afterSelectRestaurant?: () => void;
  /** Closes the screen after the choice. */
  navigateBack?: () => void;
}

async function choose(root: Root, restaurant: ListedRestaurant, choice: SelectionOptions) {
  const { restaurantNumber: number } = restaurant;
  const { onRestaurantSelect, navigateBack, isFormCreateAccountConfirmation } = choice;
  if (choice.isUpdatingPreferredLocation) {
    void root.user.updatePrefferedLocation(Number(number));
    navigateBack?.();
    return;
  }
  if (onRestaurantSelect) {
    const record = isFormCreateAccountConfirmation ? [restaurant] : [];
    await onRestaurantSelect(number, ...record);
    navigateBack?.();
    return;
  }
  if (choice.fromWine && root.wineList) inBackground(root.wineList.wineListSelectLocation(number));
  const isThere = await moveOrderTo(root, number);
  navigateBack?.();
  if (isThere) choice.afterSelectRestaurant?.();
}

/**
 * Returns the press handler of "select" buttons. It ignores presses while an earlier one is
 * running.
 */
export function useSelectRestaurant(choice: SelectionOptions) {
  const root = useStore();
  const latest = useLatest(choice);
  const [press] = useState(() =>
    oneAtATime((restaurant: ListedRestaurant) =>
      choose(root, restaurant, latest.current).catch(Logger.log),
    ),
  );
  return press;
}
