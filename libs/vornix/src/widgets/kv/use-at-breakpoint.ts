import { use } from "react";
import { KitContext } from "vornix/ui/style/kit-context";
import { atBreakpoint } from "vornix/ui/style/setting";
import type { Responsive } from "vornix/ui/style/style-types";

/** The value that holds in a window of this width. */
export const useAtBreakpoint = <Value>(value: Responsive<Value>): Value | undefined =>
  atBreakpoint(value, use(KitContext).setting.breakpoint);
