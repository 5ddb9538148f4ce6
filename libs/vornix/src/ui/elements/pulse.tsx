import { useEffect } from "react";
import { Animated, Easing, StyleSheet } from "react-native";

const half = { duration: 800, easing: Easing.inOut(Easing.ease), useNativeDriver: true };
const strength = new Animated.Value(0);
const loop = Animated.loop(
  Animated.sequence([
    Animated.timing(strength, { ...half, toValue: 1 }),
    Animated.timing(strength, { ...half, toValue: 0 }),
  ]),
);
let shown = 0;

/** Covers its parent with a pulsing colour. All instances pulse in sync. */
export function Pulse({ color }: { color: string }) {
  useEffect(() => {
    if (shown === 0) loop.start();
    shown += 1;
    return () => {
      shown -= 1;
      if (shown === 0) loop.stop();
    };
  }, []);
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: strength }]}
    />
  );
}
