import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { NewMenuListingList } from "./info-cards";
import { MenuListingGrid, type MenuListingGridProps } from "./menu-listing-grid";
import { MenuListingList } from "./menu-listing-list";

interface MenuListingViewProps extends MenuListingGridProps {
  /** The dishes stand in a menu of another kind, which only informs. */
  isCategoryListView?: boolean;
}

/** A set of dishes in the form that suits the menu: with pictures, as a list, or to be read only. */
export const MenuListingView = observer(function MenuListingView({
  isCategoryListView = false,
  ...grid
}: MenuListingViewProps) {
  const { isGridView } = useMenuList().menuListModel;
  if (isCategoryListView) return <NewMenuListingList items={grid.items} />;
  return isGridView ? <MenuListingGrid {...grid} /> : <MenuListingList items={grid.items} />;
});
