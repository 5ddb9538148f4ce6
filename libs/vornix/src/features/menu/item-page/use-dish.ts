import { useEffect, useRef, useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import type { MenuDetailModel } from "../item/menu-detail-model";

/**
 * Loads the dish of a page. Returns true until loading has ended. Call it in an observer.
 *
 * When the page comes back to the front, the dish reloads, because another page may have replaced
 * the dish in the shared model.
 */
export function useDish(menuId: string | undefined, isFromRecommended = false): boolean {
  const menuList = useMenuList();
  const isFocused = useIsFocusedHook();
  const [loaded, setLoaded] = useState<{ visit: object; restaurantId: unknown }>();
  const [visit, setVisit] = useState({ isFocused, menuId });
  const isLoaded = loaded?.visit === visit;
  const isOfOtherRestaurant = isLoaded && loaded.restaurantId !== menuList.restaurantId;
  if (visit.isFocused !== isFocused || visit.menuId !== menuId || isOfOtherRestaurant) {
    setVisit({ isFocused, menuId });
  }
  const before = useRef<{ menuId?: string; choices: MenuDetailModel["choices"] } | null>(null);

  useEffect(() => {
    const { menuDetailModel: model, restaurantId, rootStore } = menuList;
    if (!visit.isFocused) return;
    const holdsDish = () => visit.menuId !== undefined && model.selectedProductId === visit.menuId;
    const [category] = model.findBreadCrumbSlug(visit.menuId ?? "").split("/");
    menuList.loadMenuDetail(visit.menuId ?? "", category, isFromRecommended).then(() => {
      setLoaded({ visit, restaurantId: restaurantId ?? menuList.restaurantId });
      if (!holdsDish()) return;
      const { current: left } = before;
      if (left && left.menuId === visit.menuId) {
        model.restoreChoices(left.choices);
        return;
      }
      const label = `menu listing|${model.menuItem.name}|${visit.menuId}`;
      rootStore.user.analyticsModel.dispatchTrackableEventForApp(label);
    });
    return () => {
      if (holdsDish()) before.current = { menuId: visit.menuId, choices: model.choices };
    };
  }, [isFromRecommended, menuList, visit]);
  return !isLoaded;
}
