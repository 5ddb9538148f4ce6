import { observer } from "mobx-react-lite";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { happyHourPath } from "vornix/features/restaurants/happy-hour-path";
import { PreferredLocationPicker } from "vornix/features/restaurants/web/preferred-location-picker";
import { useClearRestaurantParam } from "vornix/features/restaurants/web/use-clear-restaurant-param";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { useHappyHour } from "../use-happy-hour";

const hasHappyHour = ({ features }: ListedRestaurant) => features?.showHappyHour;

/**
 * The dialog to select a restaurant with a happy hour. It can't be closed until one is selected.
 */
export const RestaurantPicker = observer(function RestaurantPicker() {
  const { happyHourModel: model, selectLocation } = useHappyHour();
  const { orderSettingsModel: settings } = useMenuList();
  const { pathname } = useRouter();
  const clearRestaurantParam = useClearRestaurantParam();
  const isChosen = model.selectedRestaurantNumber !== null;
  const groups = settings.restaurantsByStateForPreferredLocationFlow
    .map(({ state, restaurants }) => ({ state, restaurants: restaurants.filter(hasHappyHour) }))
    .filter(({ restaurants }) => restaurants.length);

  function choose(restaurant: ListedRestaurant) {
    void selectLocation(restaurant);
    // If the path names a restaurant, it must name the new one. Otherwise, a reload would show the
    // previous one.
    const path = pathname.startsWith("/happy-hour/") && happyHourPath(restaurant);
    clearRestaurantParam(path ? `/happy-hour/${path.join("/")}` : pathname);
  }

  return (
    <PreferredLocationPicker
      disableCloseButton={!isChosen}
      isModalOpen={model.isChangeLocationModalOpen}
      onModalClose={() => {
        if (isChosen) model.isChangeLocationModalOpen = false;
      }}
      onSelectLocation={choose}
      sortedLocations={groups}
    />
  );
});
