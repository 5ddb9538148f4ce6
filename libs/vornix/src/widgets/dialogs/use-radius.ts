import type { MeasureToken } from "vornix/theme/colors/color-tokens";
import { useToken } from "vornix/ui/style/use-token";

/** A corner radius that the brand fixes among its colours; 0 where it fixes none. */
export const useRadius = (name: MeasureToken): number =>
  Number.parseInt(String(useToken<number | string>("colors", name, 0)), 10) || 0;
