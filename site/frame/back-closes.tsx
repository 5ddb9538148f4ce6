import { use, useEffect, useSyncExternalStore } from "react";
import { OverlayHostContext } from "vornix/ui/overlay/overlay-context";
import type { OverlayStack } from "vornix/ui/overlay/overlay-stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { router } from "../start/current-router";

/** What opens over a page fills a phone's window as a page would: the browser's back closes it. */
export function BackCloses() {
  const { stack } = use(OverlayHostContext) as { stack: OverlayStack };
  const top = useSyncExternalStore(stack.subscribe, () => stack.topBeneathVeil());
  const covering = useIsNarrow() && top?.onBack ? top.key : null;
  useEffect(() => {
    if (covering !== null) return router.cover(() => stack.topBeneathVeil()?.onBack?.());
  }, [covering, stack]);
  return null;
}
