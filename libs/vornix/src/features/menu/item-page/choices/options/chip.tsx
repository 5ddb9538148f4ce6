import type { ReactNode } from "react";
import { withoutLeadingNo } from "vornix/foundation/brands/option-labels";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { OptionProps } from "../choice-props";
import { CurrentlyUnavailable } from "./currently-unavailable";
import { OptionPress, type OptionPressProps } from "./option-press";

const isIngredient = ({ optionType }: OptionProps) => optionType?.toLowerCase() === "no";

/** Whether a chip is checked. Chips for leaving out an ingredient are checked until selected. */
export const isOn = (option: OptionProps) => option.isSelected !== isIngredient(option);

interface ChipProps extends Omit<OptionPressProps, "isBlocked"> {
  /** The chip's check mark. */
  children: ReactNode;
}

/** An option as a pill-shaped toggle. */
export function Chip({ option, children: mark, ...press }: ChipProps) {
  const { name = "", price = 0, displayPrice, isUnavailable } = option;
  const isChosen = isOn(option) && !isUnavailable;
  const { color = isChosen ? "white" : "black" } = press;
  return (
    <Box alignItems="flex-start" mx={1} pb={1} pt={2}>
      <OptionPress
        alignItems="center"
        aria-checked={isOn(option)}
        borderRadius={45}
        borderWidth={1}
        direction="row"
        isBlocked={isUnavailable}
        option={option}
        px={4}
        py="11px"
        {...press}
      >
        <Text color={color} fontSize={12} fontWeight={300}>
          {isIngredient(option) ? withoutLeadingNo(name) : name}
        </Text>
        {price > 0 && !isUnavailable && (
          <Text color={color} fontSize={12} fontWeight={400} ml={1}>
            {displayPrice}
          </Text>
        )}
      </OptionPress>
      {isChosen && mark}
      {isUnavailable && <CurrentlyUnavailable mt={1} />}
    </Box>
  );
}
