import { useEffect } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { type Navigator, openRoute } from "../../navigation/open-route";

/** Lets the guest choose a restaurant when the menu's store asks for one. For an observer. */
export function useRestaurantChoice(navigation: Navigator, isOff: boolean) {
  const { showRestaurantSearchModal: isWanted } = useMenuList().orderSettingsModel;
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isWanted && isFocused && !isOff) openRoute(navigation, "PreferredLocation", {});
  }, [isWanted, isFocused, isOff, navigation]);
}
