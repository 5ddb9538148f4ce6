import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { OptionProps } from "../../choice-props";
import { CurrentlyUnavailable } from "../currently-unavailable";
import { OptionPress, type OptionPressProps } from "../option-press";
import { ImageSection } from "./image-section";

interface ListItemRowProps
  extends Pick<OptionPressProps, "onToggle" | "isUnreported" | "borderBottomRadius"> {
  option: OptionProps;
  /** A control at the end of the row. Pressing it doesn't select the option. */
  renderRight?: ReactNode;
}

/** Whether the option is sold out, or this order can't include it. */
const isRefused = ({ isUnavailable, isBeverageItem, isAlcohol }: OptionProps) =>
  isUnavailable || isBeverageItem || isAlcohol;

function groundOf(option: OptionProps) {
  if (isRefused(option)) return "#E5E5E5";
  if (!option.isSelected) return "nonSelectedListItem";
  return option.showImage ? "selectedListItemWithImage" : "selectedListItem";
}

/** An option as a row with its picture, name and price. */
export function ListItemRow({
  option,
  renderRight,
  borderBottomRadius,
  ...press
}: ListItemRowProps) {
  const { name, displayPrice, selectedDescription, showImage } = option;
  const { isDisabled, isUnavailable, isBeverageItem, isAlcohol } = option;
  return (
    <HStack
      _web={{ minHeight: { base: showImage ? "71px" : "60px", lg: 20 } }}
      bg={groundOf(option)}
      borderBottomRadius={borderBottomRadius}
      isUnavailable={option.isSelected}
      minWidth="250px"
      minHeight={showImage ? "71px" : "63px"}
      opacity={isDisabled ? 0.5 : 1}
      shadow={null}
      variant="menuDetailIsUnavailable"
    >
      <OptionPress
        alignItems="center"
        direction="row"
        flex={1}
        isBlocked={isRefused(option) || isDisabled}
        option={option}
        {...press}
      >
        <ImageSection isPale={isRefused(option)} option={option} />
        {!showImage && <Divider orientation="vertical" variant="listItemDivider" />}
        <Box flex={1} px={3} py={2}>
          <Text color="menuDetailItemNameColor" variant="menuItemOptionName">
            {name}
          </Text>
          {selectedDescription !== "" && (
            <Text fontSize={12} fontWeight={300}>
              {selectedDescription}
            </Text>
          )}
          {(isUnavailable || isAlcohol) && (
            <CurrentlyUnavailable
              fontSize={12}
              maxWidth="100%"
              variant="currentlyUnavailableText"
            />
          )}
          {isBeverageItem && !isUnavailable && (
            <Text color="primary.100" fontSize={12} textTransform="uppercase">
              {t("label.order_with_your_server", "Order With Server")}
            </Text>
          )}
        </Box>
        {Boolean(displayPrice) && !isRefused(option) && (
          <Text color="menuDetailsItemPriceColor" variant="menuItemOptionPrice">
            {displayPrice}
          </Text>
        )}
        {!renderRight && <Box width={8} />}
      </OptionPress>
      {renderRight && <Center minWidth={8}>{renderRight}</Center>}
    </HStack>
  );
}
