import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

export interface OverlayWindowProps {
  /** Screen readers stay on this surface. */
  isBlocking: boolean;
  children: ReactNode;
}

/**
 * The surface above all screens. iOS shows native modal screens above the app's own views, so
 * there the surface is a window-wide one of the system; on Android the order of views is enough.
 */
export function OverlayWindow({ isBlocking, children }: OverlayWindowProps) {
  if (Platform.OS === "ios")
    return (
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isBlocking}>
        {children}
      </FullWindowOverlay>
    );
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}
