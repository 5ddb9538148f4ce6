import type { SlotProps } from "vornix/ui/style/theme-types";

/** The corners that a screen asks for. A corner it doesn't name stays as it is. */
export const borderRadiusValue = ({
  radiusValue,
  topRadiusValue,
  bottomRadiusValue,
}: SlotProps) => ({
  borderRadius: radiusValue,
  borderTopRadius: topRadiusValue,
  borderBottomRadius: bottomRadiusValue,
});
