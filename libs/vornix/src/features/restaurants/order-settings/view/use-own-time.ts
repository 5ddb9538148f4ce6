import { useCallback, useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { returnToOwnDay } from "vornix/features/ordering/times/own-time";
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
  const { common } = useStore();
  const menuList = useMenuList();
  const asapBefore = useRef<boolean | null>(null);

  const goBack = useCallback(async () => {
    const { timeModel } = menuList;
    if (common.orderID) timeModel.selectedTimeSlotFromDD = null;
    timeModel.isAsapOptionSelected = asapBefore.current;
    await ignoreFailure(withinTime(returnToOwnDay(menuList), maxWait));
  }, [common, menuList]);

  useEffect(() => {
    if (!isOpen) return;
    // Without an order, only the time model holds the confirmed choice.
    asapBefore.current = common.orderID ? null : menuList.timeModel.choice.isSoonest;
    if (common.orderID) inBackground(goBack());
  }, [common, goBack, isOpen, menuList]);
  return goBack;
}
