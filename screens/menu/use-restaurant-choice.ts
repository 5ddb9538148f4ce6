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
    // A link that has just opened the menu may have ended the search since the last render.
    const isOpen = settings.showRestaurantSearchModal;
    if (isOpen && isWanted && isFocused && !isOff) openRoute(navigation, "PreferredLocation", {});
  }, [settings, isWanted, isFocused, isOff, navigation]);
}
