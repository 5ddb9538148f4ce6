import { createContext, use, useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";

const { NEARBY, FAVORITES, RECENT } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;
const none: ListedRestaurant[] = [];

/** A form that asks for a restaurant takes only some of them. */
export const Offered = createContext<(restaurant: ListedRestaurant) => boolean>(() => true);

/**
 * The restaurants of the open tab, for the list and the map alike: `activeLocationListIndex` counts
 * among them. A guest who looks for a waitlist sees only those that have one. An observer follows.
 */
export function useShownRestaurants(): readonly ListedRestaurant[] {
  const { orderSettingsModel: settings, menuListModel } = useMenuList();
  const { favoriteRestaurants = none, recentRestaurants = none } = useStore().restaurant ?? {};
  const { locationSearchTab: tab } = settings;
  const { showRestStatusFlag: isForWaitlist } = menuListModel;
  const source =
    (tab === NEARBY && settings.restaurantSearchResults) ||
    (tab === FAVORITES && favoriteRestaurants) ||
    (tab === RECENT && recentRestaurants) ||
    none;
  const isOffered = use(Offered);
  return useMemo(
    () =>
      source.filter(
        (each) => isOffered(each) && (!isForWaitlist || each.features?.waitListEnabled),
      ),
    [source, isForWaitlist, isOffered],
  );
}
