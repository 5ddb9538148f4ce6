import { useCallback, useEffect } from "react";
import { useMenuList } from "../../use-menu-list";

/**
 * Keeps the page, or the sheet, from scrolling along while the guest drags something in it. What is
 * dragged can't tell where the dish is put together, so it holds all places.
 */
export function useScrollLock(): (isLocked: boolean) => void {
  const { menuDetailModel, menuEditModel, menuQuickAddModel } = useMenuList();
  const lock = useCallback(
    (isLocked: boolean) => {
      for (const model of [menuDetailModel, menuEditModel, menuQuickAddModel]) {
        model.setIsScrollEnabledFlag(!isLocked);
      }
    },
    [menuDetailModel, menuEditModel, menuQuickAddModel],
  );
  useEffect(() => () => lock(false), [lock]);
  return lock;
}
