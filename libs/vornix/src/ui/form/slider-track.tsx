/*
 * Draws the slider from a share that the caller has worked out: a line over the full length, a
 * filled line on top, and the thumb at the end of the fill. It keeps no state.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface SliderTrackProps {
  /** The share of the track below the value, from 0 to 1. */
  share: number;
  isVertical: boolean;
  onColor?: string;
  offColor?: string;
  thumb: ReactNode;
  thumbSize: number;
}

/** The slider's track, its filled part and its thumb. Touches pass through to the slider. */
export function SliderTrack(props: SliderTrackProps) {
  const { share, isVertical, onColor, offColor, thumb, thumbSize } = props;
  // A share of 0.8 gives "80%", both the length of the fill and the position of the thumb. A
  // negative margin of half the thumb's size, 12 of 24, puts its centre on that point.
  const length = `${share * 100}%` as const;
  const line = isVertical ? styles.upright : styles.level;
  return (
    <View pointerEvents="none" style={isVertical ? styles.column : styles.row}>
      <View style={[line, isVertical ? { top: 0 } : { right: 0 }, { backgroundColor: offColor }]} />
      <View
        style={[
          line,
          isVertical ? { height: length } : { width: length },
          { backgroundColor: onColor },
        ]}
      />
      <View
        style={[
          styles.thumb,
          isVertical
            ? { bottom: length, marginBottom: -thumbSize / 2 }
            : { left: length, marginLeft: -thumbSize / 2 },
        ]}
      >
        {thumb}
      </View>
    </View>
  );
}

const thickness = 4;
const line = { position: "absolute", borderRadius: thickness / 2 } as const;
/**
 * Views stack their children in a column, so `justifyContent` centres a level line and
 * `alignItems` an upright one.
 */
const styles = StyleSheet.create({
  row: { flex: 1, justifyContent: "center" },
  column: { flex: 1, alignItems: "center" },
  level: { ...line, height: thickness, left: 0 },
  upright: { ...line, width: thickness, bottom: 0 },
  thumb: { position: "absolute" },
});
