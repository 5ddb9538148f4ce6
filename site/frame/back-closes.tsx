import { use, useEffect, useSyncExternalStore } from "react";
import { OverlayHostContext } from "vornix/ui/overlay/overlay-context";
import type { OverlayStack } from "vornix/ui/overlay/overlay-stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { router } from "../start/current-router";

/**
 * Lets the browser's back button close overlays in narrow windows. In wide ones, the button leaves
 * the page, and also closes a panel that belongs to no page, such as the cart.
 */
export function BackCloses() {
  const { stack } = use(OverlayHostContext) as { stack: OverlayStack };
  const top = useSyncExternalStore(stack.subscribe, () => stack.topBelowSpinner());
  const isNarrow = useIsNarrow();
  const closes = top?.onBack && (isNarrow || top.layer === "sheet");
  const key = closes ? top.key : null;
  useEffect(() => {
    if (key === null) return;
    const close = () => stack.topBelowSpinner()?.onBack?.();
    if (isNarrow) return router.cover(close);
    addEventListener("popstate", close);
    return () => removeEventListener("popstate", close);
  }, [key, isNarrow, stack]);
  return null;
}
