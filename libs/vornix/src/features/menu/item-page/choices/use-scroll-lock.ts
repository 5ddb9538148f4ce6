import { useCallback, useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";

/** Returns a callback that locks or unlocks the scroll views around a dish's choices. */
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
