import { observer } from "mobx-react-lite";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { type AddHandler, cardOf } from "./card-props";
import { MenuItemCard } from "./menu-item-card";
import { menuWidth } from "./menu-width";
import { useDishOpener } from "./use-dish-opener";

export interface MenuListingGridProps {
  items: readonly DecodedMenuItem[];
  /** False holds back what takes time to draw, until the list comes close. */
  isInView?: boolean;
  /** What "ADD" does; it opens the dish unless the screen has it otherwise. */
  onAddBtnPress?: AddHandler;
}

/** Dishes as cards with pictures: two in a row on phones. */
export const MenuListingGrid = observer(function MenuListingGrid(props: MenuListingGridProps) {
  const { items, isInView = true } = props;
  const { menuListModel } = useMenuList();
  const { openDish, openToAdd } = useDishOpener();
  const { route, isImageDisplayed, hideCalorieOnMenuList } = menuListModel;
  const { onAddBtnPress = openToAdd } = props;
  // A screen reader takes the whole card for one button, unless a press inside does something else.
  const isOneButton = onAddBtnPress === openToAdd;
  const addedId = isOneButton ? undefined : menuListModel.currentAddToCartLoadingItemID;
  return (
    <HStack
      columnGap={{ base: 0, md: "32px", lg: "24px", xl: "22px" }}
      flexWrap="wrap"
      justifyContent={{ base: "space-between", md: "flex-start" }}
      width={menuWidth}
    >
      {items.map((item) => (
        <Pressable
          accessibilityLabel={item.name}
          accessible={isOneButton}
          key={item.id}
          mb={{ base: 3, md: 6 }}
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
          />
        </Pressable>
      ))}
    </HStack>
  );
});
