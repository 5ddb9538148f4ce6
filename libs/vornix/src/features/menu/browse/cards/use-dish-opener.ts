import { useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { showDish } from "vornix/features/menu/show-dish";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { AddHandler } from "./card-props";
import { useQuickAdd } from "./use-quick-add";

/** Returns callbacks that open a dish, or the restaurant search if a restaurant is needed first. */
export function useDishOpener() {
  const { platformUtil } = useStore();
  const menuList = useMenuList();
  const quickAdd = useQuickAdd();
  return useMemo(() => {
    const { menuListModel, orderSettingsModel } = menuList;
    const chooseRestaurant = () => {
      if (menuList.isApp) platformUtil.navigateToRoute("/PreferredLocation");
      else inBackground(menuList.openLocationSearchModal());
    };

    /** Works without a restaurant, unless `isLocationSelectionMandatory` is true. */
    const openDish = (slug: string) => {
      const isMissing = !orderSettingsModel.currentRestaurant;
      if (isMissing && menuList.isLocationSelectionMandatory) chooseRestaurant();
      else showDish(platformUtil, slug);
    };
    const openOrderableDish = (slug: string) => {
      if (orderSettingsModel.currentRestaurant) showDish(platformUtil, slug);
      else chooseRestaurant();
    };
    /** Without a restaurant, asks for one, and then adds the dish. */
    const openToAdd: AddHandler = (isSimpleProduct, id, slug) => {
      const isMissing = !orderSettingsModel.currentRestaurant;
      if (isMissing && menuListModel.isDefaultMenuSupported) quickAdd(isSimpleProduct, id, slug);
      else openOrderableDish(slug);
    };
    return { openDish, openOrderableDish, openToAdd };
  }, [menuList, platformUtil, quickAdd]);
}
