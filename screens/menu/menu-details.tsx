import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { PlatformSpecificView } from "vornix/features/menu/item-page/choices/platform-specific-view";
import { useScrollToMissingChoice } from "vornix/features/menu/item-page/choices/use-scroll-to-missing-choice";
import type { DishNavigation } from "vornix/features/menu/item-page/head/menu-item-info";
import { MenuSummary } from "vornix/features/menu/item-page/menu-summary";
import { OrderInfo } from "vornix/features/menu/item-page/order-info";
import { useIsCurrentDish } from "vornix/features/menu/item-page/place";
import { useDish } from "vornix/features/menu/item-page/use-dish";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { restaurantOfOrder } from "vornix/features/restaurants/restaurant-of-order";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface MenuDetailsProps {
  navigation: Navigator & DishNavigation;
  route: Route<"MenuDetails">;
}

/** The page of one dish. Pages of other dishes can open above it. */
export const MenuDetails = observer(function MenuDetails({ navigation, route }: MenuDetailsProps) {
  const slug = readParam(route.params, "slug", 0) ?? "";
  const id = readParam(route.params, "id") ?? "";
  const menuId = dishIdIn(id ? `${slug}/${id}` : slug);
  const scroll = useRef<ScrollView>(null);
  const isLoading = useDish(menuId);
  const isDishOfPage = useIsCurrentDish(menuId);
  useScrollToMissingChoice("menu-details", scroll);

  const { isLocationSelectionMandatory, orderSettingsModel } = useMenuList();
  const isPlaceless =
    isLocationSelectionMandatory && !orderSettingsModel.deliveryOrPickupLocationName;
  const root = useStore();
  useEffect(() => {
    if (!isPlaceless) return undefined;
    let isOver = false;
    // Right after the app's start, the order's first restaurant may still be loading.
    const leave = async () => {
      const restaurant = await restaurantOfOrder(root);
      if (!restaurant && !isOver) openRoute(navigation, "MenuListing", { slug, id });
    };
    inBackground(leave());
    return () => {
      isOver = true;
    };
  }, [isPlaceless, navigation, root, slug, id]);

  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <PlatformSpecificView scrollRef={scroll}>
        <MenuSummary itemLoading={isLoading} menuId={menuId} navigation={navigation} />
      </PlatformSpecificView>
      {isDishOfPage && <OrderInfo orderType="menu-details" />}
    </Box>
  );
});

/** Returns the dish's id from a path such as "pasta/prod12" or "menu/pasta/prod12". */
function dishIdIn(path: string): string | undefined {
  const steps = path.split("/");
  return steps[steps.length === 3 ? 2 : 1];
}
