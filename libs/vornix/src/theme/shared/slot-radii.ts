import type { SlotProps } from "vornix/ui/style/theme-types";

/** Applies the radii that a screen passes as props. */
export const borderRadiusValue = ({
  radiusValue,
  topRadiusValue,
  bottomRadiusValue,
}: SlotProps) => ({
  borderRadius: radiusValue,
  borderTopRadius: topRadiusValue,
  borderBottomRadius: bottomRadiusValue,
});
