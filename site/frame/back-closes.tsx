import { use, useEffect, useSyncExternalStore } from "react";
import { OverlayHostContext } from "vornix/ui/overlay/overlay-context";
import type { OverlayStack } from "vornix/ui/overlay/overlay-stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { router } from "../start/current-router";

/** Lets the browser's back button close overlays in narrow windows. */
export function BackCloses() {
  const { stack } = use(OverlayHostContext) as { stack: OverlayStack };
  const top = useSyncExternalStore(stack.subscribe, () => stack.topBelowSpinner());
  const covering = useIsNarrow() && top?.onBack ? top.key : null;
  useEffect(() => {
    if (covering !== null) return router.cover(() => stack.topBelowSpinner()?.onBack?.());
  }, [covering, stack]);
  return null;
}
