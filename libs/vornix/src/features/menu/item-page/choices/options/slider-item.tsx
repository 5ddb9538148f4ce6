import { withoutLeadingNo } from "vornix/foundation/brands/option-labels";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../choice-props";
import { CurrentlyUnavailable } from "./currently-unavailable";

const isIngredient = ({ optionType }: OptionProps) => optionType?.toLowerCase() === "no";

/** An ingredient that can be left out shows as on as long as it is in the dish. */
const isOn = (option: OptionProps) => option.isSelected !== isIngredient(option);

function lookOf(option: OptionProps) {
  if (option.isUnavailable) return { bg: "#E5E5E5", borderColor: "transparent" } as const;
  if (!isOn(option)) {
    return { bg: "white", borderColor: "menuCustomisationNotSelectedBorderMobileColor" } as const;
  }
  return {
    bg: "menuCustomisationIsSelectedMobileColor",
    borderColor: "menuCustomisationIsSelectedBorderMobileColor",
  } as const;
}

/** An option as a chip. */
export function SliderItem(option: OptionProps) {
  const {
    name = "",
    price = 0,
    displayPrice,
    selectedId,
    isSelected,
    isUnavailable,
    onSelect,
  } = option;
  const isChosen = isOn(option) && !isUnavailable;
  const color = isChosen ? "white" : "black";
  return (
    <Box alignItems="flex-start" mx={1} pb={1} pt={2}>
      <Pressable
        {...lookOf(option)}
        alignItems="center"
        aria-checked={isOn(option)}
        borderRadius={45}
        borderWidth={1}
        direction="row"
        disabled={isUnavailable}
        onPress={() => onSelect(selectedId, !isSelected)}
        px={4}
        py="11px"
        role="checkbox"
      >
        <Text color={color} fontSize={12} fontWeight={300}>
          {isIngredient(option) ? withoutLeadingNo(name) : name}
        </Text>
        {price > 0 && !isUnavailable && (
          <Text color={color} fontSize={12} fontWeight={400} ml={1}>
            {displayPrice}
          </Text>
        )}
      </Pressable>
      {isChosen && (
        <Center bottom="-4px" left={0} pointerEvents="none" position="absolute" right={0}>
          <BrandIcon alt="" height={18} iconName="circle-check-green-mobile" width={18} />
        </Center>
      )}
      {isUnavailable && <CurrentlyUnavailable mt={1} />}
    </Box>
  );
}
