import { useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import type { MapPin } from "vornix/widgets/map/map-props";
import { FavouriteLocationMarker, MapLocationMarker } from "./pins";
import { placeOf } from "./place-of";

/**
 * Returns the restaurants' pins, numbered as in the list. Restaurants without coordinates have no
 * pin.
 */
export function useRestaurantPins(
  restaurants: readonly ListedRestaurant[],
  tap: (index: number) => void,
): MapPin[] {
  const settings = useMenuList().orderSettingsModel;
  const { activeLocationListIndex: activeIndex, locationSearchTab } = settings;
  const isFavorites = locationSearchTab === WEB_LOCATION_SEARCH_THREE_TAB_NAMES.FAVORITES;
  return useMemo(
    () =>
      restaurants.flatMap((restaurant, index) => {
        const place = placeOf(restaurant);
        if (!place) return [];
        const active = index === activeIndex;
        const Marker =
          isFavorites && restaurant.isFavourite ? FavouriteLocationMarker : MapLocationMarker;
        return {
          ...place,
          key: `${restaurant.atgRestaurantId} ${index}`,
          label: `${index + 1}. ${restaurant.restaurantName}`,
          order: active ? restaurants.length : restaurants.length - 1 - index,
          onPress: () => tap(index),
          picture: <Marker active={active} index={index + 1} isClosed={restaurant.isClosedToday} />,
        };
      }),
    [restaurants, activeIndex, isFavorites, tap],
  );
}
