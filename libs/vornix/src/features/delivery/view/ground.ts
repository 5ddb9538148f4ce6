import { type ImageStyle, StyleSheet } from "react-native";

/** For a texture that fills the area behind its neighbours. */
export const { ground } = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, height: "100%", width: "100%" } as ImageStyle,
});
