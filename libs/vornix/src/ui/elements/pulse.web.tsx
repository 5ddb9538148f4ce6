import { StyleSheet, View } from "react-native";

/** Uses a CSS animation, which runs without JavaScript. */
export function Pulse({ color }: { color: string }) {
  return <View style={[StyleSheet.absoluteFill, styles.pulse, { backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  pulse: {
    animationDirection: "alternate",
    animationDuration: "800ms",
    animationIterationCount: "infinite",
    animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
    animationTimingFunction: "ease-in-out",
  } as object,
});
