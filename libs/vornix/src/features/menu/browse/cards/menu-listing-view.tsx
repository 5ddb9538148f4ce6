import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { NewMenuListingList } from "./info-cards";
import { MenuListingGrid, type MenuListingGridProps } from "./menu-listing-grid";
import { MenuListingList } from "./menu-listing-list";

interface MenuListingViewProps extends MenuListingGridProps {
  /** Set for the dishes of an information-only menu, which can't be ordered. */
  isCategoryListView?: boolean;
}

/** Renders dishes as a grid, as a list or as information only, depending on the menu. */
export const MenuListingView = observer(function MenuListingView({
  isCategoryListView = false,
  ...grid
}: MenuListingViewProps) {
  const { isGridView } = useMenuList().menuListModel;
  if (isCategoryListView) return <NewMenuListingList items={grid.items} />;
  return isGridView ? <MenuListingGrid {...grid} /> : <MenuListingList items={grid.items} />;
});
