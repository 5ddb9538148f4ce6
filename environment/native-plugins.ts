import type { ExpoConfig } from "expo/config";

interface Build {
  appName: string;
  isLive: boolean;
  /** White on transparent, as Android's status bar requires. */
  notificationIcon: string;
  accent: string;
}

/** Expo plugins, with texts for the permission dialogs. */
export function nativePlugins({ appName, isLive, notificationIcon, accent }: Build) {
  const arrival = `${appName} lets the restaurant know when you arrive for your order, even when the app is closed.`;
  const faceIDPermission = `${appName} signs you in with Face ID.`;
  return [
    [
      "expo-location",
      {
        locationWhenInUsePermission: `${appName} finds restaurants near you.`,
        locationAlwaysPermission: arrival,
        locationAlwaysAndWhenInUsePermission: arrival,
        motionUsagePermission: false,
        isAndroidBackgroundLocationEnabled: true,
        isAndroidForegroundServiceEnabled: false,
        isIosBackgroundLocationEnabled: true,
      },
    ],
    [
      "expo-notifications",
      {
        icon: notificationIcon,
        color: accent,
        mode: isLive ? "production" : "development",
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ["expo-local-authentication", { faceIDPermission }],
    ["expo-secure-store", { faceIDPermission }],
    [
      "expo-camera",
      {
        cameraPermission: `${appName} scans payment cards and the codes on your check.`,
        microphonePermission: `${appName} calls restaurants for you.`,
      },
    ],
    "expo-background-task",
    "@maplibre/maplibre-react-native",
  ] satisfies ExpoConfig["plugins"];
}
