import { use, useMemo } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { KitContext } from "vornix/ui/style/kit-context";
import { useMenuColumns } from "../cards/use-menu-width";
import { rowsOfMenu } from "./menu-rows";

const textsInLine = { base: 1, sm: 1, md: 1, lg: 2, xl: 2 };

/** Returns the menu's rows, each with up to `lines` lines of dishes. Call it in an observer. */
export function useMenuRows(lines = 1) {
  const { breakpoint } = use(KitContext).setting;
  const columns = useMenuColumns();
  const { categories, externalWineListUrl, isGridView } = useMenuList().menuListModel;
  const wineListSlug = externalWineListUrl?.slug;
  return useMemo(
    () =>
      rowsOfMenu(categories, {
        columns: lines * (isGridView ? columns : 1),
        informationColumns: lines * textsInLine[breakpoint],
        wineListSlug,
      }),
    [categories, isGridView, breakpoint, columns, lines, wineListSlug],
  );
}
