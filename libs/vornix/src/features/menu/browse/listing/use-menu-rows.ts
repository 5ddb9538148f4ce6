import { use, useMemo } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { KitContext } from "vornix/ui/style/kit-context";
import { rowsOfMenu } from "./menu-rows";

const cardsInRow = { base: 2, sm: 2, md: 2, lg: 3, xl: 4 };
const textsInRow = { base: 1, sm: 1, md: 1, lg: 2, xl: 2 };

/** The menu in lines as wide as the window. For an observer. */
export function useMenuRows() {
  const { breakpoint } = use(KitContext).setting;
  const { categories, externalWineListUrl, isGridView } = useMenuList().menuListModel;
  const wineListSlug = externalWineListUrl?.slug;
  return useMemo(
    () =>
      rowsOfMenu(categories, {
        columns: isGridView ? cardsInRow[breakpoint] : 1,
        informationColumns: textsInRow[breakpoint],
        wineListSlug,
      }),
    [categories, isGridView, breakpoint, wineListSlug],
  );
}
