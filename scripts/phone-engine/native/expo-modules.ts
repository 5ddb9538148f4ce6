/** Stand-ins for Expo's modules, and for the app's own. */
import { doNothing, isIos, reportProblem, resolving, send, settings } from "./engine";
import { describeError } from "./errors";
import { randomBytes } from "./random-bytes";
import { log } from "./react-native";

const granted = { status: "granted", granted: true, canAskAgain: true, expires: "never" };
const permission = resolving({
  ...granted,
  android: { accuracy: "fine" },
  ios: { status: 2, scope: "always" },
});

const secrets: Record<string, string | undefined> = {};

/** Simulates a guest who closes the browser at once. */
async function openBrowser(url: string) {
  send({ opens: url });
  return { type: "cancel" };
}

export const expoModules: Record<string, object | undefined> = {
  ExponentConstants: {
    manifest: settings.manifest,
    executionEnvironment: "bare",
    appOwnership: null,
    statusBarHeight: 24,
    getWebViewUserAgentAsync: resolving("phone"),
  },
  // The app sends its log here, as "WARN:text:[[]]".
  CrashReporter: {
    log(line: string) {
      const [, level, text] = /^([A-Z]+):([\s\S]*)$/.exec(line) ?? [null, "LOG", line];
      log(level.toLowerCase(), text.replace(/:\[\[\]\]$/, ""));
    },
    recordError: (error?: Partial<Error>) =>
      reportProblem("Error in the log", describeError(error), error?.stack),
    setUserId: doNothing,
    setAttribute: doNothing,
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets[key] ?? null,
    async setValueWithKeyAsync(value: string, key: string) {
      secrets[key] = value;
    },
    async deleteValueWithKeyAsync(key: string) {
      delete secrets[key];
    },
  },
  ExpoDevice: {
    brand: "test",
    modelId: "test",
    osVersion: isIos ? "18.0" : "15",
    platformApiLevel: 35,
  },
  ExpoApplication: { nativeApplicationVersion: "1.0.0", nativeBuildVersion: "1" },
  ExpoLocation: {
    getForegroundPermissionsAsync: permission,
    requestForegroundPermissionsAsync: permission,
    getBackgroundPermissionsAsync: permission,
    requestBackgroundPermissionsAsync: permission,
    hasServicesEnabledAsync: resolving(true),
    getLastKnownPositionAsync: resolving(null),
    getCurrentPositionAsync: async () => ({
      coords: { latitude: 40.7, longitude: -73.9, accuracy: 10 },
      timestamp: Date.now(),
    }),
    hasStartedGeofencingAsync: resolving(false),
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: permission,
    requestPermissionsAsync: permission,
  },
  ExpoPushTokenManager: { getDevicePushTokenAsync: resolving("token") },
  ExpoLocalAuthentication: {
    hasHardwareAsync: resolving(true),
    isEnrolledAsync: resolving(false),
    supportedAuthenticationTypesAsync: resolving([1]),
    getEnrolledLevelAsync: resolving(1),
  },
  ExpoWebBrowser: {
    openBrowserAsync: openBrowser,
    openAuthSessionAsync: openBrowser,
    getCustomTabsSupportingBrowsersAsync: resolving({ browserPackages: [], servicePackages: [] }),
  },
  ExpoCryptoAES: {},
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse: doNothing,
  },
  ExpoNotificationsHandlerModule: {},
  ExpoNotificationScheduler: {},
  ExpoNotificationPresenter: {},
  ExpoBackgroundNotificationTasksModule: {},
  ExpoBackgroundTask: { getStatusAsync: resolving(2) },
  ExpoFontUtils: {},
  ExpoLinearGradient: {},
  ExpoImage: {},
  ExpoFontLoader: { loadAsync: resolving(), getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExpoTaskManager: {
    EVENT_NAME: "TaskManager.executeTask",
    isAvailableAsync: resolving(true),
    isTaskRegisteredAsync: resolving(false),
    notifyTaskFinishedAsync: resolving(),
    unregisterTaskAsync: resolving(),
  },
  ExpoSplashScreen: {
    preventAutoHideAsync: resolving(true),
    internalPreventAutoHideAsync: resolving(true),
    internalMaybeHideAsync: resolving(true),
    hideAsync: resolving(true),
    hide: doNothing,
  },
  ExpoCrypto: {
    getRandomBytes: (count: number) => randomBytes(new Uint8Array(count)),
    getRandomValues: randomBytes,
  },
};
