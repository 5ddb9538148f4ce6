import { type ImageStyle, StyleSheet } from "react-native";

/** The style of a texture that fills the background. */
export const { ground } = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, height: "100%", width: "100%" } as ImageStyle,
});
