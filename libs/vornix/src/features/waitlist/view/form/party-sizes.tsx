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

/** The least room of a button in the row, with a gap. */
const leastStep = 52;

/** At both ends of the row. */
const margin = 12;

/** The room of a button that lets the window's edge cut one in half, which says that more follow. */
function stepOf(count: number, width: number) {
  const room = width - margin;
  if (count * leastStep + margin <= room) return leastStep;
  return room / (Math.floor(room / leastStep - 0.5) + 0.5);
}

/** A button for each number of guests that the restaurant has tables for. */
export function PartySizes({ smallest = 0, largest = 0, selected, onSelect }: PartySizesProps) {
  const count = smallest && largest ? Math.max(0, largest - smallest + 1) : 0;
  const sizes = Array.from({ length: count }, (_, index) => smallest + index);
  const step = stepOf(count, useWindowDimensions().width);
  const row = useRef<NativeScrollView>(null);
  const [first] = useState(selected);
  // A large party would stand beyond the edge.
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
  // A mouse scrolls no row.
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

/** A few sizes stand in the middle of the screen. */
const middle = {
  flexGrow: 1,
  justifyContent: "center",
  paddingHorizontal: margin,
  // For the shadow of the chosen one.
  paddingVertical: 4,
} as const;
