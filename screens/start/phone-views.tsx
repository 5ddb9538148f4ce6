import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { RemoteImageViewContext } from "vornix/widgets/media/remote-image-view";
import { DeviceImage } from "../../components/device-image";

/** Adds the root view for gestures and the native image view, which only phones need. */
export const PhoneViews = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.fill}>
    <RemoteImageViewContext value={DeviceImage}>{children}</RemoteImageViewContext>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
