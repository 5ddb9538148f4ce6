import type { ExpoConfig } from "expo/config";

/** What the native projects need for the phone's facilities, and what the systems tell the guest. */
export const nativePlugins = (appName: string): ExpoConfig["plugins"] => [
  [
    "expo-location",
    {
      locationWhenInUsePermission: `${appName} finds restaurants near you.`,
      locationAlwaysAndWhenInUsePermission: `${appName} lets the restaurant know when you arrive for your order, even when the app is closed.`,
      isAndroidBackgroundLocationEnabled: true,
      isIosBackgroundLocationEnabled: true,
    },
  ],
  ["expo-notifications", { enableBackgroundRemoteNotifications: true }],
  ["expo-local-authentication", { faceIDPermission: `${appName} signs you in with Face ID.` }],
  [
    "expo-camera",
    {
      cameraPermission: `${appName} scans payment cards and the codes on your check.`,
      microphonePermission: `${appName} calls restaurants for you.`,
    },
  ],
  "expo-secure-store",
  "expo-background-task",
];
