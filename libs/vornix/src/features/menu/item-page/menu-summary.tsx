import { observer } from "mobx-react-lite";
import { use } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { MenuIsMissing } from "../browse/waiting/menu-is-missing";
import { SiteComponents } from "./choices/site-components";
import { DishChoices } from "./dish-choices";
import { DishExtras } from "./extras/dish-extras";
import { type DishNavigation, MenuItemInfo } from "./head/menu-item-info";
import { type ItemPlace, useDetailModel } from "./place";
import { usePageReports } from "./use-page-reports";
import { DishIsGone } from "./waiting/dish-is-gone";
import {
  MenuItemDetailsListSkeleton,
  MenuItemDetailsSkeleton,
} from "./waiting/item-page-skeletons";

export interface MenuSummaryProps {
  /** Where the guest customizes the dish. Each place has its own model. */
  type?: ItemPlace;
  /** The id of the page's dish. The model, which all dish pages share, may hold another dish. */
  menuId?: string;
  itemLoading?: boolean;
  navigation?: DishNavigation;
}

/** The content of a dish's page or sheet, without the bar at the bottom. */
export const MenuSummary = observer(function MenuSummary(props: MenuSummaryProps) {
  const { type = "menu-details", menuId, navigation, itemLoading } = props;
  const { initInProgress } = useStore();
  const menuList = useMenuList();
  const { isGridView, isImageDisplayed = false, menulistItems } = menuList.menuListModel;
  const { showBgCoverImageOnMenuDetails } = menuList.menuListModel;
  const model = useDetailModel(type);
  const needsRestaurant = menuList.isLocationSelectionMandatory;
  const { Extras = DishExtras } = use(SiteComponents) ?? {};
  usePageReports(type);

  const isPage = type === "menu-details";
  const dishId = model.selectedMenuItemDetail?.id;
  const isLoaded = dishId !== undefined && (!isPage || dishId === menuId);
  const isLoading = itemLoading || model.isMenuItemLoading || needsRestaurant;
  if (!isLoaded && !isLoading) return <DishIsGone menuId={menuId} />;

  const onMenu = isPage ? menulistItems.find(({ id }) => id === menuId) : undefined;
  const { menuItem } = model;
  const showsCalories = menuList.menuDetailModel.showCalories && isGridView;
  const known = isLoaded
    ? {
        ...menuItem,
        price: menuItem.displayPrice,
        calories: showsCalories ? menuItem.calorieCount : undefined,
      }
    : onMenu && {
        ...onMenu,
        price: onMenu.displayPrice,
        // If the menu lacks the calories, a space reserves their line until the dish has loaded.
        calories: showsCalories ? onMenu.nutritionalFDAMessage || "\u00A0" : undefined,
      };
  const Skeleton = isImageDisplayed ? MenuItemDetailsSkeleton : MenuItemDetailsListSkeleton;
  return (
    <Box bg="menuitemDetailScreenBackgroundColor" flexGrow={1}>
      {showBgCoverImageOnMenuDetails && <BrandBackdrop fileName="cover-bg-img" />}
      {known && (
        <MenuItemInfo
          calories={known.calories}
          description={known.longDescription}
          imageUrl={known.imageUrl}
          indicators={known.indicators}
          isImageDisplayed={isImageDisplayed}
          name={known.name}
          navigation={navigation}
          plainTextDescription={known.description}
          previewUrl={onMenu?.imageUrl}
          price={known.price}
          sodiumIndicator={known.sodiumIndicator}
          type={type}
        />
      )}
      {isLoaded ? (
        <>
          <DishChoices type={type} />
          <Extras navigation={navigation} type={type} />
        </>
      ) : (
        <MenuIsMissing isLoading={!needsRestaurant || initInProgress || menuList.loading.menuList}>
          <Skeleton hasHead={!known} />
        </MenuIsMissing>
      )}
    </Box>
  );
});
