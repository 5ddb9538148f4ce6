import { useRef, useState } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";
import { Box } from "../elements/box";
import type { Color } from "../style/style-types";
import { useOverlay } from "./overlay-context";

interface BackdropProps {
  color?: Color;
  onPress?: () => void;
}

/**
 * Time after opening within which a press counts as the second tap of a double tap, in
 * milliseconds.
 */
const doubleTap = 300;

/**
 * Covers the screen behind an overlay and handles presses outside it. Keyboards and the phones'
 * screen readers skip it and use the back action instead.
 */
export function Backdrop({ color = "#00000080", onPress }: BackdropProps) {
  const { progress } = useOverlay();
  const [openedAt] = useState(() => performance.now());
  const isSecondTap = useRef(false);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
      <Box bg={color} flex={1} />
      <Pressable
        accessible={false}
        onPress={() => isSecondTap.current || onPress?.()}
        onPressIn={() => {
          isSecondTap.current = performance.now() - openedAt < doubleTap;
        }}
        style={StyleSheet.absoluteFill}
        tabIndex={-1}
        testID="backdrop"
      />
    </Animated.View>
  );
}
