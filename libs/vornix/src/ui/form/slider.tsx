/*
 * Turns touches, keys and screen reader actions into values on a scale. Touches go through
 * `useSliderGesture`, and the other two through `changeTo`. The outer view carries the role, the
 * keys and the padding; the inner one measures the track and takes the touches. The value belongs
 * to the caller, who has to pass a reported one back before the thumb moves.
 */
import { type ReactNode, useState } from "react";
import { View, type ViewProps } from "react-native";
import { keyPresses } from "../overlay/key-presses";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import { type FieldState, useFieldReading, useFieldState } from "./field-context";
import { type SliderScale, shareOfScale, snapToScale, valueAfterKey } from "./slider-scale";
import { SliderTrack } from "./slider-track";
import { type SliderGesture, useSliderGesture } from "./use-slider-gesture";

/** The thickness of the touch area, in points. */
const touchSize = 44;

const kind = defineElement("Slider", "view", {
  defaultProps: {
    offTrackColor: "gray.300",
    onTrackColor: "primary.100",
    thumbColor: "primary.100",
  },
  baseStyle: { _disabled: { opacity: 0.5 } },
});

interface SliderProps
  extends KitProps,
    FieldState,
    Partial<SliderScale>,
    Pick<SliderGesture, "onChange" | "onChangeStart" | "onChangeEnd">,
    Omit<ViewProps, keyof KitProps> {
  value: number;
  /** Replaces the round thumb. */
  thumb?: ReactNode;
  /** Length of the thumb along the track, in points. */
  thumbSize?: number;
}

/** A slider for a number. Vertical ones have the lowest value at the bottom. */
export function Slider({ onChange, onChangeStart, onChangeEnd, ...props }: SliderProps) {
  const { value, minValue = 0, maxValue = 100, step = 1, thumbSize = 24 } = props;
  const scale = { minValue, maxValue, step };
  const { isDisabled } = useFieldState(props);
  const reading = useFieldReading();
  // `isDisabled` is passed again because it may come from the `FormControl`, and the `_disabled`
  // style has to apply then too.
  const { native, style, colors, props: all } = useElement(kind, { ...props, isDisabled });
  const isVertical = all.orientation === "vertical";
  // The length of the track without the padding around it, and 0 until the first layout.
  const [length, setLength] = useState(0);
  const gesture = { scale, length, isVertical, isDisabled, onChange, onChangeStart, onChangeEnd };
  const handlers = useSliderGesture(gesture);

  // A key press or a reader's action is a whole change in itself, so its end is reported right
  // after it. Nothing is reported at the end of the scale, such as for ArrowRight at 100 of 100.
  function changeTo(next: number) {
    if (isDisabled || next === value) return;
    onChange(next);
    onChangeEnd?.(next);
  }
  // Returns true for any key that the slider knows, even if the value stays the same or the slider
  // is disabled.
  const keys = keyPresses((key) => {
    const next = valueAfterKey(key, value, scale);
    if (next !== null) changeTo(next);
    return next !== null;
  });
  // Serves as the list of offered actions and as their steps. An action with another name adds 0
  // before the snapping.
  const readerSteps: Record<string, number> = { increment: step, decrement: -step };

  const thumb = {
    backgroundColor: colors.thumbColor,
    borderRadius: thumbSize / 2,
    height: thumbSize,
    width: thumbSize,
  };
  // The thumb sticks out by half its size at both ends of the track, so the padding makes room for
  // it: 12 points for a thumb of 24. Accessibility props of the caller come after those of the
  // `FormControl` and override them.
  return (
    <View
      accessibilityActions={Object.keys(readerSteps).map((name) => ({ name }))}
      accessible
      aria-disabled={isDisabled}
      aria-valuemax={maxValue}
      aria-valuemin={minValue}
      aria-valuenow={value}
      onAccessibilityAction={({ nativeEvent }) =>
        changeTo(snapToScale(value + (readerSteps[nativeEvent.actionName] ?? 0), scale))
      }
      role="slider"
      tabIndex={isDisabled ? -1 : 0}
      {...keys}
      {...reading}
      {...native}
      style={[
        isVertical ? { paddingVertical: thumbSize / 2 } : { paddingHorizontal: thumbSize / 2 },
        style,
      ]}
    >
      <View
        {...handlers}
        onLayout={({ nativeEvent: { layout } }) =>
          setLength(isVertical ? layout.height : layout.width)
        }
        style={isVertical ? { flex: 1, width: touchSize } : { height: touchSize }}
      >
        <SliderTrack
          isVertical={isVertical}
          offColor={colors.offTrackColor}
          onColor={colors.onTrackColor}
          share={shareOfScale(value, scale)}
          thumb={props.thumb ?? <View style={thumb} />}
          thumbSize={thumbSize}
        />
      </View>
    </View>
  );
}
