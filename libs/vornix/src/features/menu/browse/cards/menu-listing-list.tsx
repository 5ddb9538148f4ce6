import { observer } from "mobx-react-lite";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { cardOf } from "./card-props";
import { ListCard } from "./list-card";
import { useMenuWidth } from "./use-menu-width";
import { useQuickAdd } from "./use-quick-add";

/** A vertical list of dishes, for menus without pictures. */
export const MenuListingList = observer(function MenuListingList({
  items,
}: {
  items: readonly DecodedMenuItem[];
}) {
  const { menuListModel } = useMenuList();
  const { currentAddToCartLoadingItemID, isImageDisplayed } = menuListModel;
  const quickAdd = useQuickAdd();
  return (
    <Box width={useMenuWidth()}>
      {items.map((item, index) => (
        <Box key={item.id}>
          <ListCard
            {...cardOf(item)}
            breadCrumbSlug={item.breadCrumbSlug}
            loading={item.id === currentAddToCartLoadingItemID}
            onAddBtnPress={quickAdd}
            showCircularAddToCartButton={menuListModel.showCircularAddToCartButton}
          />
          {index < items.length - 1 && !isImageDisplayed && <Divider bg="themeSectionSeparator" />}
        </Box>
      ))}
    </Box>
  );
});
