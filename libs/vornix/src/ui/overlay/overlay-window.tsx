import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

export interface OverlayWindowProps {
  /** Whether screen readers must stay on this surface. */
  isBlocking: boolean;
  children: ReactNode;
}

/**
 * The surface above all screens. iOS shows native modal screens above the app's own views, so it
 * needs a `FullWindowOverlay`. On Android, the order of the views is enough.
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
