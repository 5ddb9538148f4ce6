import { useState } from "react";
import { PanResponder, type PanResponderInstance } from "react-native";
import { useLatest } from "../elements/use-latest";
import { type SliderScale, snapToScale } from "./slider-scale";

export interface SliderGesture {
  scale: SliderScale;
  /** Length of the track in points. */
  length: number;
  isVertical: boolean;
  isDisabled: boolean;
  onChangeStart?: () => void;
  onChange: (value: number) => void;
  onChangeEnd?: (value: number) => void;
}

/** Returns touch handlers that follow a finger along the slider's track. */
export function useSliderGesture(gesture: SliderGesture): PanResponderInstance["panHandlers"] {
  const latest = useLatest(gesture);

  const [responder] = useState(() => {
    let start = 0;
    let value = 0;
    const moveTo = (position: number) => {
      const { scale, length, isVertical, onChange } = latest.current;
      const share = isVertical ? 1 - position / length : position / length;
      const next = snapToScale(scale.minValue + share * (scale.maxValue - scale.minValue), scale);
      if (next === value) return;
      value = next;
      onChange(next);
    };
    const release = () => latest.current.onChangeEnd?.(value);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.isDisabled && latest.current.length > 0,
      onPanResponderGrant: ({ nativeEvent }) => {
        latest.current.onChangeStart?.();
        start = latest.current.isVertical ? nativeEvent.locationY : nativeEvent.locationX;
        value = Number.NaN;
        moveTo(start);
      },
      onPanResponderMove: (_event, { dx, dy }) =>
        moveTo(start + (latest.current.isVertical ? dy : dx)),
      // Keeps a scrolling page from taking over the gesture.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
  });
  return responder.panHandlers;
}
