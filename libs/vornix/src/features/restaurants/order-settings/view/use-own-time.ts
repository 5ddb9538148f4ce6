import { useCallback, useEffect } from "react";
import { returnToOwnTime } from "vornix/features/ordering/times/own-time";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { withinTime } from "vornix/foundation/timing";

/** The longest wait for the times of the order's day, in milliseconds. */
const maxWait = 1_000;

/**
 * Restores the order's own time when the sheet opens, and returns a function that does so again.
 * Without this, a time that the guest hasn't confirmed could be saved later.
 */
export function useOwnTime(isOpen: boolean) {
  const menuList = useMenuList();
  const goBack = useCallback(
    () => ignoreFailure(withinTime(returnToOwnTime(menuList), maxWait)),
    [menuList],
  );
  useEffect(() => {
    if (isOpen) inBackground(goBack());
  }, [goBack, isOpen]);
  return goBack;
}
