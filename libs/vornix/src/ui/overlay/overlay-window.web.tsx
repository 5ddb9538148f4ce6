import { useEffect } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { OverlayWindowProps } from "./overlay-window";

/** Renders the overlays. A blocking one keeps the page from scrolling. */
export function OverlayWindow({ children, isBlocking }: OverlayWindowProps) {
  useEffect(() => {
    if (!isBlocking) return;
    const { style, clientWidth } = document.documentElement;
    // Keeps the page's width when its scrollbar disappears.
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
