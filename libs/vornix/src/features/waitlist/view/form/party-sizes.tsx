import { useRef, useState } from "react";
import { type ScrollView as NativeScrollView, useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

interface PartySizesProps {
  smallest?: number;
  largest?: number;
  selected?: number;
  onSelect: (size: number) => void;
}

/** The minimum width of a button and its gap. */
const leastStep = 52;

/** The padding at each end of the row. */
const margin = 12;

/**
 * Returns the width for each button. In a row that is too long, the window's edge cuts a button in
 * half, which shows that the row scrolls.
 */
function stepOf(count: number, width: number) {
  const room = width - margin;
  if (count * leastStep + margin <= room) return leastStep;
  return room / (Math.floor(room / leastStep - 0.5) + 0.5);
}

/** The buttons for choosing a party size. */
export function PartySizes({ smallest = 0, largest = 0, selected, onSelect }: PartySizesProps) {
  const count = smallest && largest ? Math.max(0, largest - smallest + 1) : 0;
  const sizes = Array.from({ length: count }, (_, index) => smallest + index);
  const step = stepOf(count, useWindowDimensions().width);
  const row = useRef<NativeScrollView>(null);
  const [first] = useState(selected);
  // A large size can be outside the window, so the row scrolls to it.
  const place = sizes.indexOf(first ?? 0);
  const showFirst = () => row.current?.scrollTo({ x: (place - 3) * step, animated: false });
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  const buttons = sizes.map((size) => (
    <Pressable
      accessibilityLabel={`${size} ${size === 1 ? "guest" : "guests"}`}
      aria-checked={size === selected}
      key={size}
      onPress={() => onSelect(size)}
      role="radio"
      selected={size === selected}
      variant="joinWaitlist_Guests_Number_Container"
    >
      <Text selected={size === selected} variant="joinWaitlist_Guests_Number">
        {String(size)}
      </Text>
    </Pressable>
  ));
  // Wrap the buttons in wide windows of the site: a mouse can't drag the row.
  if (!isPhoneApp && !isNarrow) {
    return (
      <HStack flexWrap="wrap" gap={2} justifyContent="center" px={4} role="radiogroup">
        {buttons}
      </HStack>
    );
  }
  return (
    <ScrollView
      alwaysBounceHorizontal={false}
      contentContainerStyle={middle}
      horizontal
      onContentSizeChange={place > 3 ? showFirst : undefined}
      ref={row}
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    >
      {buttons.map((button) => (
        <Box alignItems="center" key={button.key} width={`${step}px`}>
          {button}
        </Box>
      ))}
    </ScrollView>
  );
}

/** Centres a short row on the screen. */
const middle = {
  flexGrow: 1,
  justifyContent: "center",
  paddingHorizontal: margin,
  // Room for the shadow of the selected button.
  paddingVertical: 4,
} as const;
