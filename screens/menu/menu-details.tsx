import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { PlatformSpecificView } from "vornix/features/menu/item-page/choices/platform-specific-view";
import { useScrollToMissingChoice } from "vornix/features/menu/item-page/choices/use-scroll-to-missing-choice";
import type { DishNavigation } from "vornix/features/menu/item-page/head/menu-item-info";
import { MenuSummary } from "vornix/features/menu/item-page/menu-summary";
import { OrderInfo } from "vornix/features/menu/item-page/order-info";
import { useIsDishOf } from "vornix/features/menu/item-page/place";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";

interface MenuDetailsProps {
  navigation: Navigator & DishNavigation;
  route: { params?: unknown };
}

/** The page of one dish. Pages of other dishes may lie upon it. */
export const MenuDetails = observer(function MenuDetails({ navigation, route }: MenuDetailsProps) {
  const slug = String(readParam(route.params, "slug", 0) ?? "");
  const id = String(readParam(route.params, "id") ?? "");
  const menuId = dishIdIn(id ? `${slug}/${id}` : slug);
  const scroll = useRef<ScrollView>(null);
  const isLoading = useDish(menuId);
  useScrollToMissingChoice("menu-details", scroll);
  useReport(menuId);

  const { isLocationSelectionMandatory, orderSettingsModel } = useMenuList();
  const isPlaceless =
    isLocationSelectionMandatory && !orderSettingsModel.deliveryOrPickupLocationName;
  useEffect(() => {
    if (isPlaceless) openRoute(navigation, "MenuListing", { slug, id });
  }, [isPlaceless, navigation, slug, id]);

  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <PlatformSpecificView scrollRef={scroll} type="menu-details">
        <MenuSummary itemLoading={isLoading} menuId={menuId} navigation={navigation} />
      </PlatformSpecificView>
      {useIsDishOf(menuId) && <OrderInfo orderType="menu-details" />}
    </Box>
  );
});

/** "pasta/prod12", or "menu/pasta/prod12". */
function dishIdIn(path: string): string | undefined {
  const steps = path.split("/");
  return steps[steps.length === 3 ? 2 : 1];
}

/** Loads the dish whenever the page comes to the front: another one may have taken its place. */
function useDish(menuId: string | undefined) {
  const menuList = useMenuList();
  const isFocused = useIsFocusedHook();
  const [loaded, setLoaded] = useState<object>();
  const [visit, setVisit] = useState({ isFocused, menuId });
  if (visit.isFocused !== isFocused || visit.menuId !== menuId) setVisit({ isFocused, menuId });
  useEffect(() => {
    if (!visit.isFocused) return;
    const [category = ""] = menuList.menuDetailModel.menuItem.breadCrumbSlug?.split("/") ?? [];
    menuList.loadMenuDetail(visit.menuId ?? "", category, false).then(() => setLoaded(visit));
  }, [menuList, visit]);
  return loaded !== visit;
}

function useReport(menuId: string | undefined) {
  const { user } = useStore();
  const { menuDetailModel } = useMenuList();
  useEffect(() => {
    const label = `menu listing|${menuDetailModel.menuItem.name}|${menuId}`;
    user.analyticsModel.dispatchTrackableEventForApp(label);
  }, [menuDetailModel, menuId, user]);
}
