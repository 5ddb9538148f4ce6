import { useEffect, useMemo, useRef } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";
import { categoryInSight } from "./category-in-sight";
import type { MenuRow } from "./menu-rows";

/** The milliseconds from the guest's last scroll to the update of the current category. */
const rest = 300;
/** The distance in points between the bar and the category to which the list scrolls. */
const gap = 8;

/**
 * Scrolls the list to a chosen category, and updates the current category when the guest scrolls.
 */
export function useCategoryFollower(rows: readonly MenuRow[]) {
  const { menuListModel } = useMenuList();
  const list = useRef<LongListRef>(null);
  const latestRows = useLatest(rows);
  const ignoresScroll = useRef(true);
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
        ignoresScroll.current = true;
        setCategory(categoryIndex);
        const index = latestRows.current.findIndex((row) => row.categoryIndex === categoryIndex);
        // For the first category, scroll to the top, to show the list's header, too.
        if (categoryIndex) {
          void list.current?.scrollToIndex({ animated: false, index, viewOffset: gap });
        } else void list.current?.scrollToOffset({ animated: false, offset: 0 });
      },
      onUserScroll() {
        ignoresScroll.current = false;
      },
      onScroll() {
        if (ignoresScroll.current) return;
        clearTimeout(timer.current);
        timer.current = setTimeout(() => {
          if (list.current) setCategory(categoryInSight(list.current, latestRows.current));
        }, rest);
      },
    };
  }, [menuListModel, latestRows]);
}
