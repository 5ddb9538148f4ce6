import { useState } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { Logger } from "vornix/foundation/logger";
import { useLatest } from "vornix/ui/elements/use-latest";
import { moveOrderTo } from "./choose-restaurant";

/** For what a screen lets the guest choose a restaurant. With nothing set, for the order. */
export interface ChoiceFor {
  /** The choice becomes the guest's preferred restaurant. */
  isUpdatingPreferredLocation?: boolean;
  /** The screen that asked takes the choice. */
  onRestaurantSelect?: (number: number | string, restaurant?: ListedRestaurant) => unknown;
  /** That screen wants the record, too. */
  isFormCreateAccountConfirmation?: boolean;
  /** "WINELIST" or "WINELOCKER" */
  fromWine?: string;
  /** The order is at the chosen restaurant. */
  afterSelectRestaurant?: () => void;
  /** Closes the screen of the choice. */
  navigateBack?: () => void;
}

async function choose(root: Root, restaurant: ListedRestaurant, choice: ChoiceFor) {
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

/** What a press on "select" does. Further presses wait for the first one's end. */
export function useChoiceFor(choice: ChoiceFor) {
  const root = useStore();
  const latest = useLatest(choice);
  const [press] = useState(() =>
    oneAtATime((restaurant: ListedRestaurant) =>
      choose(root, restaurant, latest.current).catch(Logger.log),
    ),
  );
  return press;
}
