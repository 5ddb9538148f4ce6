import { useCallback, useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { returnToOwnDay } from "vornix/features/ordering/times/own-time";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";

/** Longer than this, nobody waits for times that they don't look at any more. */
const patience = 1_000;

/**
 * What the guest only looks at in the sheet must not become the order's time by the next change of
 * the cart. So the sheet begins with the order's own time, and the returned function goes back to
 * it.
 */
export function useOwnTime(isOpen: boolean) {
  const { common } = useStore();
  const menuList = useMenuList();
  const asapBefore = useRef<boolean | null>(null);

  const goBack = useCallback(async () => {
    const { timeModel } = menuList;
    if (common.orderID) timeModel.selectedTimeSlotFromDD = null;
    timeModel.isAsapOptionSelected = asapBefore.current;
    await handle(withinTime(returnToOwnDay(menuList), patience));
  }, [common, menuList]);

  useEffect(() => {
    if (!isOpen) return;
    // Without an order, only the phone knows what was confirmed.
    asapBefore.current = common.orderID ? null : menuList.timeModel._isAsapOptionSelected;
    if (common.orderID) inBackground(goBack());
  }, [common, goBack, isOpen, menuList]);
  return goBack;
}
