import { use } from "react";
import { KitContext } from "vornix/ui/style/kit-context";

/**
 * Whether the window is narrower than 768, as on a phone. It follows the kit's breakpoint, so a
 * widget is drawn again when the window passes that width and not with every point.
 */
export function useIsNarrow(): boolean {
  const { breakpoint } = use(KitContext).setting;
  return breakpoint === "base" || breakpoint === "sm";
}
