import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { RemoteImageViewContext } from "vornix/widgets/media/remote-image-view";
import { DeviceImage } from "../../components/device-image";

/** What only a real phone has around its screens: its gestures, and its own view for pictures. */
export const PhoneViews = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.fill}>
    <RemoteImageViewContext value={DeviceImage}>{children}</RemoteImageViewContext>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
