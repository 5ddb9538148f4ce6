import { createContext, use, useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";

const { NEARBY, FAVORITES, RECENT } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;
const none: ListedRestaurant[] = [];

/** Filters the restaurants in a picker that offers only some of them. */
export const RestaurantFilter = createContext<(restaurant: ListedRestaurant) => boolean>(
  () => true,
);

/**
 * Returns the restaurants of the open tab. On screens that show them, `activeLocationListIndex` is
 * an index into this list. The caller must be an observer.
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
  const isOffered = use(RestaurantFilter);
  return useMemo(
    () =>
      source.filter(
        (each) => isOffered(each) && (!isForWaitlist || each.features?.waitListEnabled),
      ),
    [source, isForWaitlist, isOffered],
  );
}
