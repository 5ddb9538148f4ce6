import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../../item-page/choices/choice-props";
import { Chip, isOn } from "../../item-page/choices/options/chip";

function lookOf(option: OptionProps, isHovered: boolean) {
  if (option.isUnavailable) return { bg: "#E5E5E5", borderColor: "transparent" } as const;
  const isChosen = isOn(option);
  const ground = isChosen ? "sliderItemColor" : "menuDetailsSliderItemBackground";
  return {
    bg: isHovered ? "menuDetailsSliderHoverColor" : ground,
    borderColor: isChosen ? "menuDetailsModifiersBorderColor" : "background.200",
    color: isHovered || isChosen ? "white" : "black",
  } as const;
}

/** An option as a chip with a hover style. */
export function SliderItem(option: OptionProps) {
  const [isHovered, setIsHovered] = useState(false);
  return (
    <Chip
      {...lookOf(option, isHovered)}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      option={option}
    >
      <Box pointerEvents="none" position="absolute" right={2} top={3.5}>
        <BrandIcon alt="" height={8} iconName="options-check-mark" width={8} />
      </Box>
    </Chip>
  );
}
