import { useRef, useState } from "react";
import { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { shareOfScale, valueAfterKey } from "vornix/ui/form/slider-scale";
import { useSliderGesture } from "vornix/ui/form/use-slider-gesture";
import { keyPresses } from "vornix/ui/overlay/key-presses";
import type { PriceRange } from "../../list/wine-filters";
import { type End, endNear, snapPrice, withEnd } from "./range";

interface RangeSliderProps {
  value: PriceRange;
  limits: PriceRange;
  onChange: (range: PriceRange) => void;
  onChangeEnd: (range: PriceRange) => void;
}

const thumbSize = 28;

/** A slider with two thumbs, for the lowest and the highest price. */
export function RangeSlider({ value, limits, onChange, onChangeEnd }: RangeSliderProps) {
  const [length, setLength] = useState(0);
  const held = useRef<End>(undefined);
  const latest = useRef(value);
  latest.current = value;
  const scale = { minValue: limits.min, maxValue: limits.max, step: 1 };
  const shareOf = (price: number) => shareOfScale(price, scale);

  function move(end: End, price: number) {
    latest.current = withEnd(latest.current, end, snapPrice(price, limits));
    onChange(latest.current);
  }
  const gesture = useSliderGesture({
    scale,
    length,
    isVertical: false,
    isDisabled: limits.min >= limits.max,
    onChange(price) {
      held.current ??= endNear(price, latest.current);
      move(held.current, price);
    },
    onChangeEnd() {
      held.current = undefined;
      onChangeEnd(latest.current);
    },
  });
  const step = (end: End, price: number) => {
    move(end, price);
    onChangeEnd(latest.current);
  };
  return (
    <Box px={`${thumbSize / 2}px`}>
      <View
        {...gesture}
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        style={{ height: 44, justifyContent: "center" }}
      >
        <Box
          bg="sliderFilterTrackBackgroundColor"
          height="4px"
          pointerEvents="none"
          rounded="full"
        />
        <Box
          bg="secondary.300"
          height="4px"
          left={`${shareOf(value.min) * 100}%`}
          pointerEvents="none"
          position="absolute"
          right={`${(1 - shareOf(value.max)) * 100}%`}
        />
        {(["min", "max"] as const).map((end) => (
          <Thumb
            end={end}
            key={end}
            limits={limits}
            onStep={(price) => step(end, price)}
            price={value[end]}
            share={shareOf(value[end])}
          />
        ))}
      </View>
    </Box>
  );
}

interface ThumbProps {
  end: End;
  price: number;
  limits: PriceRange;
  /** The thumb's position on the slider, from 0 to 1. */
  share: number;
  onStep: (price: number) => void;
}

/** A thumb of the slider. It handles keys and screen readers. Touches go to the slider itself. */
function Thumb({ end, price, limits, share, onStep }: ThumbProps) {
  const scale = { minValue: limits.min, maxValue: limits.max, step: 5 };
  const keys = keyPresses((key) => {
    const next = valueAfterKey(key, price, scale);
    if (next !== null) onStep(next);
    return next !== null;
  });
  const steps: Record<string, number> = { increment: 5, decrement: -5 };
  return (
    <View
      accessibilityActions={Object.keys(steps).map((name) => ({ name }))}
      accessibilityLabel={end === "min" ? "Lowest price" : "Highest price"}
      accessible
      aria-valuemax={limits.max}
      aria-valuemin={limits.min}
      aria-valuenow={price}
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(price + (steps[nativeEvent.actionName] ?? 0))
      }
      pointerEvents="none"
      role="slider"
      style={{ left: `${share * 100}%`, marginLeft: -thumbSize / 2, position: "absolute" }}
      tabIndex={0}
      {...keys}
    >
      <Center
        bg="sliderFilterThumbComponentOuterColor"
        boxSize={`${thumbSize}px`}
        rounded="full"
        shadow={2}
      >
        <Box bg="secondary.300" boxSize="12px" rounded="full" />
      </Center>
    </View>
  );
}
