import { useCallback, useEffect } from "react";
import { useMenuList } from "../../use-menu-list";

/**
 * Returns a callback that stops the page or sheet from scrolling while the guest drags something in
 * it. It locks all of them, because the caller doesn't know in which one it is.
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
