import { Box, type BoxProps } from "vornix/ui/elements/box";
import type { Color } from "vornix/ui/style/style-types";

interface OptionBoxProps extends BoxProps {
  isSelected: boolean;
  selectedColor?: Color;
}

/** The card of an option. Selected options have a border. */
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
