import { use } from "react";
import { KitContext } from "vornix/ui/style/kit-context";

/**
 * Whether the window is narrower than 768 points, as on a phone. Widgets render again only when the
 * window passes a breakpoint, not at every change of its width.
 */
export function useIsNarrow(): boolean {
  const { breakpoint } = use(KitContext).setting;
  return breakpoint === "base" || breakpoint === "sm";
}
