import type { SlotProps } from "vornix/ui/style/theme-types";

/** Applies the radii that a screen passes as props. Corners without a radius stay unchanged. */
export const borderRadiusValue = ({
  radiusValue,
  topRadiusValue,
  bottomRadiusValue,
}: SlotProps) => ({
  borderRadius: radiusValue,
  borderTopRadius: topRadiusValue,
  borderBottomRadius: bottomRadiusValue,
});
