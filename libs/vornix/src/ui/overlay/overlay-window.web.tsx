import { StyleSheet, View } from "react-native";
import type { OverlayWindowProps } from "./overlay-window";

/** In the browser the order of elements is enough to stand above all screens. */
export function OverlayWindow({ children }: OverlayWindowProps) {
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}
