import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { type Navigator, openRoute } from "../../navigation/open-route";

/**
 * Opens the choice of a restaurant when the menu's store asks for one. Does nothing while the first
 * chosen restaurant loads. The calling component must be an observer.
 */
export function useRestaurantChoice(navigation: Navigator, isOff = false) {
  const settings = useMenuList().orderSettingsModel;
  const { currentRestaurantId, resturantSelectedForChangeNumber: next } = settings;
  const isWanted = settings.showRestaurantSearchModal && (!next || Boolean(currentRestaurantId));
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isWanted && isFocused && !isOff) openRoute(navigation, "PreferredLocation", {});
  }, [isWanted, isFocused, isOff, navigation]);
}
