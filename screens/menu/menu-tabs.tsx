import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { GuestPopover } from "vornix/features/menu/browse/guest-picks/guest-popover";
import { Recommendations } from "vornix/features/menu/browse/guest-picks/recommendations";
import { MenuListing } from "vornix/features/menu/browse/listing/menu-listing";
import { Reorder } from "vornix/features/menu/browse/reorder/reorder";
import type { MenuRoute } from "vornix/features/menu/listing/menu-screen-state";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { type Navigator, openRoute } from "../../navigation/open-route";
import type { ScreenParams } from "../../navigation/screen-params";

interface TabNavigator extends Navigator {
  setParams(params: object): void;
  getParent(): TabNavigator | undefined;
}

/** Sets the open tab in the menu's store. */
function useMenuRoute(route: MenuRoute) {
  const { menuListModel } = useMenuList();
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isFocused) menuListModel.setRoute(route);
  }, [isFocused, menuListModel, route]);
}

interface MenuListingTabProps {
  navigation: TabNavigator;
  route: { params?: ScreenParams["MenuListing"] };
}

export const MenuListingTab = observer(function MenuListingTab(props: MenuListingTabProps) {
  const { navigation, route } = props;
  const { slug = "", id = "" } = route.params ?? {};
  const { orderSettingsModel } = useMenuList();
  const { deliveryOrPickupLocationName: place, showRestaurantSearchModal } = orderSettingsModel;
  useMenuRoute("menuListing");
  const isDishNext = Boolean(place && (slug || id));
  // Navigation calls are lost while the screen and its navigator mount, so wait for the first
  // effect.
  const [isThere, setIsThere] = useState(false);
  useEffect(() => setIsThere(true), []);
  const isReady = isThere && isDishNext && !showRestaurantSearchModal;
  useEffect(() => {
    if (!isReady) return;
    openRoute(navigation, "MenuDetails", { slug, id });
    // Clear the dish, or the surrounding tab passes it on again at its next load.
    navigation.setParams({ slug: undefined, id: undefined });
    navigation.getParent()?.setParams({ screen: undefined, params: undefined });
  }, [isReady, navigation, slug, id]);

  // Render the list only once the tab has been visible: without a height, it adds rows endlessly.
  const [isSeen, setIsSeen] = useState(false);
  const isFocused = useIsFocusedHook();
  if (!isSeen && isFocused && !isDishNext) setIsSeen(true);
  return isSeen && <MenuListing />;
});

export const GuestFavorite = () => (
  <Box bg="guestFavoritesBackgroundColor" flex={1}>
    <Recommendations />
    <GuestPopover />
  </Box>
);

export function ReOrder() {
  useMenuRoute("reorder");
  return <Reorder />;
}
