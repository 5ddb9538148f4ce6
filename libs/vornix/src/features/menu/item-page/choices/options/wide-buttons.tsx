import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { withoutLeadingNo } from "vornix/foundation/brands/option-labels";
import type { BoxProps } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../choice-props";
import { CurrentlyUnavailable } from "./currently-unavailable";
import { OptionBox } from "./option-box";
import { OptionPress } from "./option-press";

/** A button that removes an ingredient. It is checked while the ingredient is in the dish. */
export function ButtonRemoveItem(option: OptionProps) {
  const { name = "", isSelected, isUnavailable } = option;
  const isInDish = !isSelected && !isUnavailable;
  return (
    <WideButton
      iconName={isInDish ? "circle-check-mark" : "button-remove"}
      isChecked={isInDish}
      look={{
        bg: "configOptionBg",
        borderColor: isSelected ? "menuDetailsModifiersBorderColor" : "themeTextFieldBoundary",
        _web: isSelected ? undefined : { borderColor: "transparent" },
      }}
      option={{ ...option, name: withoutLeadingNo(name) }}
    />
  );
}

/** A button that adds an ingredient, with its price. */
export function ButtonAddItem(option: OptionProps) {
  const { displayPrice, isSelected, isUnavailable } = option;
  return (
    <WideButton
      iconName={isSelected && !isUnavailable ? "check-mark-with-circle" : "button-add"}
      isChecked={isSelected}
      look={{
        bg: "white",
        borderColor: isSelected ? "menuDetailsModifiersBorderColor" : "transparent",
      }}
      option={option}
    >
      <Divider bg="#B0B0B0" height={6} mx={2} orientation="vertical" />
      <Text fontSize={14} fontWeight={500}>
        {displayPrice}
      </Text>
    </WideButton>
  );
}

interface WideButtonProps {
  option: OptionProps;
  iconName: IconName;
  isChecked: boolean;
  look: Pick<BoxProps, "bg" | "borderColor" | "_web">;
  children?: ReactNode;
}

const WideButton = ({ option, iconName, isChecked, look, children }: WideButtonProps) => (
  <>
    <OptionBox
      {...look}
      {...(option.isUnavailable && { bg: "#E5E5E5" })}
      isSelected={option.isSelected}
      shadow={10}
    >
      <OptionPress
        _web={{ minHeight: { base: "58px", md: "78px" } }}
        alignItems="center"
        aria-checked={isChecked}
        direction="row"
        isBlocked={option.isUnavailable}
        minHeight={16}
        option={option}
        px={4}
        py={3}
      >
        <BrandIcon alt="" height={18} iconName={iconName} width={18} />
        <Text
          color="menuDetailModifyOrRemoveColor"
          flexShrink={1}
          fontSize={14}
          fontWeight={300}
          ml={3}
        >
          {option.name}
        </Text>
        {children}
      </OptionPress>
    </OptionBox>
    {option.isUnavailable && <CurrentlyUnavailable fontSize={10} mt={1} />}
  </>
);
