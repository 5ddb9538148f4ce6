import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { NewMenuListingList } from "./info-cards";
import { MenuListingGrid, type MenuListingGridProps } from "./menu-listing-grid";
import { MenuListingList } from "./menu-listing-list";

interface MenuListingViewProps extends MenuListingGridProps {
  /** Set for items that are listed for information only. */
  isCategoryListView?: boolean;
}

/** Renders dishes as a grid or as a list. */
export const MenuListingView = observer(function MenuListingView({
  isCategoryListView = false,
  ...grid
}: MenuListingViewProps) {
  const { isGridView } = useMenuList().menuListModel;
  if (isCategoryListView) return <NewMenuListingList items={grid.items} />;
  return isGridView ? <MenuListingGrid {...grid} /> : <MenuListingList items={grid.items} />;
});
