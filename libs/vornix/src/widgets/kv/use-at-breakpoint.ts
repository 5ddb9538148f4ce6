import { use } from "react";
import { KitContext } from "vornix/ui/style/kit-context";
import { atBreakpoint } from "vornix/ui/style/setting";
import type { Responsive } from "vornix/ui/style/style-types";

/** Returns the value for the window's current width. */
export const useAtBreakpoint = <Value>(value: Responsive<Value>): Value | undefined =>
  atBreakpoint(value, use(KitContext).setting.breakpoint);
