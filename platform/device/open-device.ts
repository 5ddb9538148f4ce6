import { addEventListener, fetch as fetchNetworkState } from "@react-native-community/netinfo";
import * as Application from "expo-application";
import { Camera } from "expo-camera";
import { getRandomBytes } from "expo-crypto";
import { brand, modelId, osVersion, platformApiLevel } from "expo-device";
import { openAuthSessionAsync } from "expo-web-browser";
import { Alert, Linking, Platform } from "react-native";
import type { Device } from "./device";
import { backgroundFetch } from "./phone/background-fetch";
import { biometricSensor } from "./phone/biometrics";
import * as services from "./phone/contracted-services";
import { cookieJar } from "./phone/cookies";
import { geoFence, locationService } from "./phone/location";
import { notificationCentre, pushService } from "./phone/notifications";
import { pinnedRequests } from "./phone/pinned-requests";
import { openTextStore, secureStore } from "./phone/storage";

/** The real phone. The preview uses `open-device.web.ts` instead. */
export const openDevice = (): Device => ({
  system: {
    os: Platform.OS === "ios" ? "ios" : "android",
    osVersion: osVersion ?? "",
    apiLevel: platformApiLevel ?? 0,
    brand,
    modelId,
    applicationVersion: Application.nativeApplicationVersion,
    buildVersion: Application.nativeBuildVersion,
  },
  alerts: {
    show: (title, message, buttons) =>
      Alert.alert(title, message, buttons, { cancelable: !buttons }),
  },
  local: openTextStore("local"),
  session: openTextStore("session"),
  secure: secureStore,
  cookies: cookieJar,
  connectivity: {
    onChange: (listener) => addEventListener(({ isConnected }) => listener(isConnected !== false)),
    async getIpAddress() {
      const { details } = await fetchNetworkState();
      return (details as { ipAddress?: string } | null)?.ipAddress;
    },
  },
  fetch,
  pinnedRequests,
  getRandomBytes,
  location: locationService,
  geoFence,
  notificationCentre,
  push: pushService,
  sensor: biometricSensor,
  links: { open: (url) => Linking.openURL(url), openSettings: () => Linking.openSettings() },
  incomingLinks: {
    getOpening: () => Linking.getInitialURL(),
    onOpen(listener) {
      const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
      return () => subscription.remove();
    },
  },
  signInBrowser: {
    toRedirectUri: (configured) => configured,
    async open(url, redirectUri) {
      const result = await openAuthSessionAsync(url, redirectUri);
      return result.type === "success" ? result.url : null;
    },
  },
  microphone: {
    isAllowed: async () => (await Camera.getMicrophonePermissionsAsync()).granted,
    request: async () => (await Camera.requestMicrophonePermissionsAsync()).granted,
  },
  camera: {
    isAllowed: async () => (await Camera.getCameraPermissionsAsync()).granted,
    request: async () => (await Camera.requestCameraPermissionsAsync()).granted,
  },
  backgroundFetch,
  ...services,
});
