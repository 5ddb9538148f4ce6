import { useEffect } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { OverlayWindowProps } from "./overlay-window";

/**
 * In the browser the order of elements is enough to stand above all screens. The pages of the web
 * site are longer than the window, which is all that an overlay covers; it keeps them where they are.
 */
export function OverlayWindow({ children, isBlocking }: OverlayWindowProps) {
  useEffect(() => {
    if (!isBlocking) return;
    const { style, clientWidth } = document.documentElement;
    // The page keeps its width when its scrollbar goes.
    Object.assign(style, { overflow: "hidden", paddingRight: `${innerWidth - clientWidth}px` });
    return () => void Object.assign(style, { overflow: "", paddingRight: "" });
  }, [isBlocking]);
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.window]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ window: { position: "fixed" as ViewStyle["position"] } });
