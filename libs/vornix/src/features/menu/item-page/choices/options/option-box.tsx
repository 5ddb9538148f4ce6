import { Box, type BoxProps } from "vornix/ui/elements/box";
import type { Color } from "vornix/ui/style/style-types";

interface OptionBoxProps extends BoxProps {
  isSelected: boolean;
  selectedColor?: Color;
}

/** The card of an option; a line around it marks the chosen ones. */
export const OptionBox = ({
  isSelected,
  selectedColor = "menuDetailsModifiersBorderColor",
  ...box
}: OptionBoxProps) => (
  <Box
    bg="role.card"
    borderColor={isSelected ? selectedColor : "transparent"}
    borderWidth={1}
    shadow={10}
    variant="configOptionBox"
    {...box}
  />
);
