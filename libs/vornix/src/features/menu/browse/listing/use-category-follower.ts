import { useEffect, useMemo, useRef } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";
import { categoryInSight } from "./category-in-sight";
import type { MenuRow } from "./menu-rows";

/** Scrolling has come to rest. */
const rest = 300;
/** Between the bar and a category's name. */
const gap = 8;

/** Leads the list to the category that the guest chooses, and tells which one they scroll to. */
export function useCategoryFollower(rows: readonly MenuRow[]) {
  const { menuListModel } = useMenuList();
  const list = useRef<LongListRef>(null);
  const latestRows = useLatest(rows);
  const isLed = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useMemo(() => {
    const setCategory = (index: number) => {
      const { categories } = menuListModel;
      menuListModel.currentCategoryCode = categories[index]?.code;
      if (categories[index + 1]) menuListModel.nextCategoryCode = categories[index + 1].code;
    };
    return {
      list,
      goTo(code: string) {
        const categoryIndex = menuListModel.categories.findIndex((each) => each.code === code);
        if (categoryIndex < 0) return;
        clearTimeout(timer.current);
        isLed.current = true;
        setCategory(categoryIndex);
        const index = latestRows.current.findIndex((row) => row.categoryIndex === categoryIndex);
        // What stands above the first category comes back into sight along with it.
        if (categoryIndex) {
          void list.current?.scrollToIndex({ animated: false, index, viewOffset: gap });
        } else void list.current?.scrollToOffset({ animated: false, offset: 0 });
      },
      /** From here on the categories follow the list. */
      onUserScroll() {
        isLed.current = false;
      },
      onScroll() {
        if (isLed.current) return;
        clearTimeout(timer.current);
        timer.current = setTimeout(() => {
          if (list.current) setCategory(categoryInSight(list.current, latestRows.current));
        }, rest);
      },
    };
  }, [menuListModel, latestRows]);
}
