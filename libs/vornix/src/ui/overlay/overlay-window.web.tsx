import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** In the browser the order of elements is enough to stand above all screens. */
export function OverlayWindow({ children }: { children: ReactNode }) {
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}
