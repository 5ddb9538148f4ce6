import type { ReactNode } from "react";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export const tileWidth = "160px";

interface CardTileProps extends Omit<BoxProps, "isDisabled"> {
  isSelected?: boolean;
  /** Makes the card look disabled. It can still be pressed. */
  isFaded?: boolean;
  onPress?: () => void;
  /** Rendered over the card. */
  cover?: ReactNode;
}

/** A small picture of a payment card, which can be pressed. */
export function CardTile(props: CardTileProps) {
  const { isSelected, isFaded, onPress, cover, children, ...face } = props;
  return (
    <Pressable
      aria-selected={Boolean(isSelected)}
      height="96px"
      onPress={() => onPress?.()}
      width={tileWidth}
    >
      <Box
        flex={1}
        justifyContent="space-between"
        opacity={isFaded ? 0.55 : 1}
        overflow="hidden"
        px={3}
        py={2.5}
        radiusValue={12}
        variant="borderRadiusValue"
        {...face}
      >
        {children}
      </Box>
      {cover}
      {isSelected && (
        <BrandIcon
          height={30}
          iconName="mobile-payment-tick"
          position="absolute"
          right="-10px"
          top="-10px"
          width={30}
        />
      )}
    </Pressable>
  );
}

interface CardTileRowProps {
  isScrollDisabled?: boolean;
  children: ReactNode;
}

/** A scrollable row of card tiles, with space for their ticks. */
export const CardTileRow = ({ isScrollDisabled = false, children }: CardTileRowProps) => (
  <ScrollView
    contentContainerStyle={{ paddingBottom: 4, paddingHorizontal: 16, paddingTop: 12 }}
    horizontal
    keyboardShouldPersistTaps="handled"
    mx={-4}
    scrollEnabled={!isScrollDisabled}
    showsHorizontalScrollIndicator={false}
  >
    <HStack alignItems="flex-start" space={4}>
      {children}
    </HStack>
  </ScrollView>
);

interface MaskedNumberProps {
  number: string;
  mask: TextProps;
  digits: TextProps;
}

/** A card number of which only the last four digits are shown. Screen readers skip the mask. */
export const MaskedNumber = ({ number, mask, digits }: MaskedNumberProps) => (
  <HStack alignItems="baseline">
    <Text aria-hidden lineHeight={16} {...mask}>
      {"xxxx xxxx xxxx "}
    </Text>
    <Text lineHeight={16} {...digits}>
      {number.slice(-4)}
    </Text>
  </HStack>
);
