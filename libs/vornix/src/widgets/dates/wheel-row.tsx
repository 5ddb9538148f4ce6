import { memo } from "react";
import { Animated, Pressable } from "react-native";
import { Text } from "vornix/ui/elements/text";
import { rowHeight } from "./use-wheel";
import { snappingRow } from "./wheel-snap";

interface WheelRowProps {
  label: string;
  row: number;
  isChosen: boolean;
  /** How far the wheel has scrolled, in points. */
  offset: Animated.Value;
  onPress: (row: number) => void;
}

export const WheelRow = memo(function WheelRow(props: WheelRowProps) {
  const { label, row, isChosen, offset, onPress } = props;
  const inputRange = [-2.5, -1, 0, 1, 2.5].map((distance) => (row + distance) * rowHeight);
  const along = (outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: "clamp" });
  return (
    <Animated.View
      style={[
        { height: rowHeight, opacity: along([0.1, 0.7, 1, 0.7, 0.1]) },
        { transform: [{ scale: along([0.7, 0.85, 1, 0.85, 0.7]) }] },
        snappingRow,
      ]}
    >
      <Pressable
        onPress={() => onPress(row)}
        style={{ flex: 1, justifyContent: "center" }}
        tabIndex={-1}
      >
        <Text
          color={isChosen ? "role.accent" : "role.body"}
          fontSize={20}
          noOfLines={1}
          textAlign="center"
        >
          {label}
        </Text>
      </Pressable>
    </Animated.View>
  );
});
