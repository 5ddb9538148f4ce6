import { useState } from "react";
import { Animated, Platform, View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { keyPresses } from "vornix/ui/overlay/key-presses";
import { rowHeight, useWheel } from "./use-wheel";
import { WheelRow } from "./wheel-row";
import { snapProps } from "./wheel-snap";

/** The height of the visible rows above the chosen one, and of those below it. */
const margin = 2 * rowHeight;

const keySteps: Record<string, number> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: 4,
  PageUp: -4,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

const readerSteps: Record<string, number> = { increment: 1, decrement: -1 };

interface WheelItem {
  label: string;
  value: string;
}

export interface WheelProps {
  items: readonly WheelItem[];
  /** If no item has this value, the wheel starts at the first item. */
  value?: string | null;
  onChange: (value: string) => void;
  accessibilityLabel?: string;
}

export function Wheel({ items, value, onChange, accessibilityLabel }: WheelProps) {
  const wanted = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );
  const { scroller, chosen, turnTo, turnBy, followScroll } = useWheel(
    wanted,
    items.length,
    (next) => onChange(items[next].value),
  );
  const [offset] = useState(() => new Animated.Value(wanted * rowHeight));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      listener: (event: { nativeEvent: { contentOffset: { y: number } } }) =>
        followScroll(event.nativeEvent.contentOffset.y),
      useNativeDriver: Platform.OS !== "web",
    }),
  );
  const keys = keyPresses((key) => {
    const step = keySteps[key];
    if (step) turnBy(step);
    return step !== undefined;
  });
  return (
    <View
      accessibilityActions={Object.keys(readerSteps).map((name) => ({ name }))}
      accessibilityLabel={accessibilityLabel}
      accessible
      aria-valuemax={items.length - 1}
      aria-valuemin={0}
      aria-valuenow={chosen}
      aria-valuetext={items[chosen]?.label}
      onAccessibilityAction={({ nativeEvent }) => turnBy(readerSteps[nativeEvent.actionName] ?? 0)}
      role="slider"
      style={{ height: rowHeight + 2 * margin, width: "100%" }}
      tabIndex={0}
      {...keys}
    >
      {items.length > 0 && (
        <Box
          bg="role.section"
          height={`${rowHeight}px`}
          left={0}
          position="absolute"
          radiusValue={8}
          right={0}
          top={`${margin}px`}
          variant="borderRadiusValue"
        />
      )}
      <Animated.ScrollView
        aria-hidden
        contentContainerStyle={{ paddingVertical: margin }}
        contentOffset={{ x: 0, y: wanted * rowHeight }}
        nestedScrollEnabled
        onScroll={onScroll}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        tabIndex={-1}
        {...snapProps(rowHeight)}
      >
        {items.map((item, position) => (
          <WheelRow
            key={item.value}
            isChosen={position === chosen}
            label={item.label}
            offset={offset}
            onPress={turnTo}
            row={position}
          />
        ))}
      </Animated.ScrollView>
    </View>
  );
}
