import { useCallback, useEffect } from "react";
import { useMenuList } from "../../use-menu-list";

/** Returns a callback that stops dishes' pages and sheets from scrolling, or lets them scroll. */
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
