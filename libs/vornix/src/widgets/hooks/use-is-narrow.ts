import { use } from "react";
import { KitContext } from "vornix/ui/style/kit-context";

/** Whether the window is narrower than 768 points. */
export function useIsNarrow(): boolean {
  const { breakpoint } = use(KitContext).setting;
  return breakpoint === "base" || breakpoint === "sm";
}
