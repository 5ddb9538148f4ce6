import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../../choice-props";
import { CurrentlyUnavailable } from "../currently-unavailable";
import { OptionBox } from "../option-box";
import { OptionPicture } from "../option-picture";
import { OptionPress } from "../option-press";

interface CarouselCardProps {
  option: OptionProps;
  /** A control at the end of the card. Pressing it doesn't select the option. */
  renderRight?: ReactNode;
}

/** The card of an option in a horizontal row. */
export const CarouselCard = ({ option, renderRight }: CarouselCardProps) => (
  <Box>
    <OptionPress isBlocked={option.isUnavailable} option={option}>
      {option.showImage ? <CardWithImage {...option} /> : <CardWithoutImage {...option} />}
    </OptionPress>
    {renderRight && (
      <Center
        bottom={option.showImage ? 1 : 0}
        position="absolute"
        right={0}
        top={option.showImage ? undefined : 0}
      >
        {renderRight}
      </Center>
    )}
    {option.isUnavailable && option.showImage && <CurrentlyUnavailable mt={1} />}
  </Box>
);

const CardWithImage = (option: OptionProps) => {
  const { name, imageUrl, displayPrice, isSelected, isUnavailable } = option;
  const isPhoneApp = useIsPhoneApp();
  const isTicked = isSelected && !isUnavailable;
  return (
    <OptionBox height="155px" isSelected={isSelected} width="116px">
      <OptionBox
        borderBottomRadius={0}
        borderWidth={0}
        isSelected={false}
        overflow="hidden"
        shadow={null}
      >
        <OptionPicture height="74px" imageUrl={imageUrl} isPale={isUnavailable} />
        {isTicked && !isPhoneApp && <Tick />}
      </OptionBox>
      <Box flex={1} justifyContent="space-between" p={2}>
        <Text
          _web={{ fontSize: 13 }}
          fontWeight={300}
          noOfLines={3}
          variant="menuItemCarouselOptionName"
        >
          {name}
        </Text>
        {Boolean(displayPrice) && (
          <Text color="menuDetailsItemPriceColor" fontSize={12} variant="menuItemCarouselPrice">
            {displayPrice}
          </Text>
        )}
      </Box>
      {isTicked && isPhoneApp && (
        <Box bottom="-10px" position="absolute" right="40%">
          <BrandIcon alt="" height={21} iconName="circle-check-green-mobile" width={21} />
        </Box>
      )}
    </OptionBox>
  );
};

/** The check mark on the picture of a selected option, on the site. */
const Tick = () => (
  <Center pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Center bg="white" borderColor="primary.400" borderRadius="full" borderWidth={2} boxSize={8}>
      <BrandIcon alt="" height={14} iconName="check-mark" width={14} />
    </Center>
  </Center>
);

const CardWithoutImage = (option: OptionProps) => {
  const { name, displayPrice, isSelected, isUnavailable } = option;
  const ground = isSelected
    ? "selectedCarouselItemWithoutImage"
    : "unselectedCarouselItemWithoutImage";
  return (
    <OptionBox
      alignItems="center"
      bg={isUnavailable ? "#E5E5E5" : ground}
      borderColor={isSelected ? "menuDetailsModifiersBorderColor" : "themeTextFieldBoundary"}
      flexDirection="row"
      isSelected={isSelected}
      minHeight="60px"
      pr={4}
    >
      <Center width="60px">
        <BrandIcon
          alt=""
          height={18}
          iconName={isSelected ? "circle-check-mark" : "circle-radio-unselected"}
          width={18}
        />
      </Center>
      <Divider orientation="vertical" variant="listItemDivider" />
      <Box maxWidth="200px" px={3} py={2}>
        <Text color="menuDetailItemNameColor" fontWeight={300} variant="menuItemOptionName">
          {name}
        </Text>
        {isUnavailable && <CurrentlyUnavailable fontSize={12} maxWidth="100%" />}
      </Box>
      {!isUnavailable && Boolean(displayPrice) && (
        <Text color="menuDetailsItemPriceColor" fontSize={{ base: 14, lg: 16 }}>
          {displayPrice}
        </Text>
      )}
    </OptionBox>
  );
};
