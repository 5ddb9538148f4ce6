import type { MeasureToken } from "vornix/theme/colors/color-tokens";
import { useToken } from "vornix/ui/style/use-token";

/** Returns a corner radius from the brand's colour tokens, or 0 if the brand has none. */
export const useRadius = (name: MeasureToken): number =>
  Number.parseInt(String(useToken<number | string>("colors", name, 0)), 10) || 0;
