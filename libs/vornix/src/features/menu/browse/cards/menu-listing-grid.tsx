import { observer } from "mobx-react-lite";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { dishAddress } from "vornix/features/menu/show-dish";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { HStack } from "vornix/ui/elements/stack";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { addAreaOf, refusalText } from "./add-area";
import { type AddHandler, cardOf } from "./card-props";
import { DishCell } from "./dish-cell";
import { MenuItemCard } from "./menu-item-card";
import { useDishOpener } from "./use-dish-opener";
import { useMenuGap, useMenuWidth } from "./use-menu-width";
import { useQuickAdd } from "./use-quick-add";

export interface MenuListingGridProps {
  items: readonly DecodedMenuItem[];
  /** Set it to false to delay the loading of the dishes' pictures. */
  isInView?: boolean;
  /** Replaces the default action of the "ADD" buttons. */
  onAddBtnPress?: AddHandler;
}

export const MenuListingGrid = observer(function MenuListingGrid(props: MenuListingGridProps) {
  const { items, isInView = true } = props;
  const { isApp, menuListModel } = useMenuList();
  const { openDish, openToAdd } = useDishOpener();
  const { route, isImageDisplayed, hideCalorieOnMenuList } = menuListModel;
  const quickAdd = useQuickAdd();
  const ownAdd = useIsPhoneApp() ? openToAdd : quickAdd;
  const { onAddBtnPress = ownAdd } = props;
  // If the "ADD" buttons only open dishes, screen readers treat each card as a single button.
  const isOneButton = onAddBtnPress === openToAdd;
  const addedId = isOneButton ? undefined : menuListModel.currentAddToCartLoadingItemID;
  return (
    <HStack
      columnGap={useMenuGap()}
      flexWrap="wrap"
      justifyContent={{ base: "space-between", md: "flex-start" }}
      width={useMenuWidth()}
    >
      {items.map((item) => (
        <DishCell
          breadCrumbSlug={item.breadCrumbSlug}
          details={detailsOf(item, menuListModel.isDineinOrder)}
          href={dishAddress(item.slug)}
          isOneButton={isOneButton}
          key={item.id}
          mb={{ base: 3, md: 6 }}
          name={item.name}
          onPress={() => openDish(item.slug)}
          width={{ base: "48.2%", md: "auto" }}
        >
          <MenuItemCard
            {...cardOf(item)}
            hideCalorieDetails={hideCalorieOnMenuList}
            inMobileView={isInView}
            isImageDisplayed={isImageDisplayed}
            isSuggested={route !== "recommendations" && item.isSuggested}
            loading={item.id === addedId}
            onAddBtnPress={onAddBtnPress}
            showCalorieDetails={!isApp && menuListModel.showCalorieDetailsInMenuList}
          />
        </DishCell>
      ))}
    </HStack>
  );
});

/** Describes a dish for screen readers: "$14.49, Dine In Only, Vegetarian". */
function detailsOf(item: DecodedMenuItem, isDineinOrder: boolean) {
  const refusal = refusalText(addAreaOf(item, { isDineinOrder, isOnline: true }));
  const badges = item.indicators.bottomIndicators?.map(({ tooltipText }) => tooltipText) ?? [];
  return [item.displayPrice, refusal.trim(), ...badges].filter(Boolean).join(", ");
}
