/*
 * Stands in for the phone's own operations, so that the app's stores can run in a test.
 * `createMemoryPlatform` merges storage, sign-in and four groups of fixed answers into one bridge,
 * then lays the test's replacements over them. Storage and identity share one `StoredTexts`, which
 * carries the state over to the next phone. Events and routes collect in arrays for the test to
 * read. By default the phone grants no permissions and has no wallet, so a test has to switch on
 * what it needs.
 */
import { toBase64 } from "vornix/api/encryption/bytes";
import { encryptWithRSA } from "vornix/api/encryption/rsa";
import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import { flattenObjectWithDot } from "vornix/foundation/flatten-object";
import {
  CapabilityPermissionStatus,
  PushNotificationAuthorizationStatus,
} from "vornix/foundation/permission-status";
import { PlatformType } from "vornix/foundation/platform-type";
import type { LocationPermissionState, PlatformUtil } from "../platform-util";
import { MemoryIdentity } from "./memory-identity";
import { memoryStorage, StoredTexts } from "./memory-storage";

/**
 * For tests that replace a location operation; the bridge itself answers with `locationDenied`.
 */
export const locationGranted: LocationPermissionState = {
  scope: "whenInUse",
  accuracy: "fine",
  granted: true,
  expires: "never",
  canAskAgain: true,
  status: "granted",
};

/**
 * Keeps the scope and accuracy of the granted state, so only `granted`, `canAskAgain` and `status`
 * tell the two apart.
 */
export const locationDenied: LocationPermissionState = {
  ...locationGranted,
  granted: false,
  canAskAgain: false,
  status: "denied",
};

interface SentEvent {
  kind: string;
  name: string;
  data?: object | null;
}

/**
 * A platform bridge for tests, which stores its data in memory. A test can replace operations:
 *
 *     const { platform, identity, events } = createMemoryPlatform({
 *       canMakeApplePayPayment: async () => true,
 *     });
 *
 * To restart the app in a test, pass the first phone's `texts` to the second.
 */
export function createMemoryPlatform(
  replaced: Partial<PlatformUtil> = {},
  texts = new StoredTexts(),
) {
  // Shares `texts` with the storage, so a stored token reaches the next phone together with the
  // other texts.
  const identity = new MemoryIdentity(texts);
  const events: SentEvent[] = [];
  const openedRoutes: { path: string; params?: unknown }[] = [];
  // Later spreads win, so `replaced` has to come last. Spreading `identity` works because its
  // operations are arrow functions in fields, bound to the instance; methods on the prototype
  // wouldn't be copied. Its plain fields are copied only once: set `signInPage` or `hasExpired` on
  // `identity`, as a change on `platform` has no effect.
  const platform: PlatformUtil = {
    PLATFORM_TYPE: PlatformType.APP,
    ...memoryStorage(texts),
    ...identity,
    ...device,
    ...permissions,
    ...wallets,
    ...webPages,
    // `void` drops the new length that `push` returns. The event holds the caller's own data
    // object, not a copy.
    dispatchEvent: (kind, name, data) => void events.push({ kind, name, data }),
    flattenObjectWithDot,
    navigateToRoute: (path, params) => void openedRoutes.push({ path, params }),
    ...replaced,
  };
  return { platform, texts, identity, events, openedRoutes };
}

const nothing = () => {};
const nothingLater = async () => {};
const noneLater = async () => null;
/**
 * Being async, it rejects instead of throwing at the call, so the caller meets the failure when it
 * awaits.
 */
const unavailable = async () => {
  throw new Error("Not available on this phone");
};

/**
 * Phones can share these groups because they hold no state: a cookie that is set is dropped, and
 * reading it gives null.
 */
const device = {
  setAPIPrefix: nothing,
  setCookie: nothingLater,
  getCookie: noneLater,
  getCookies: noneLater,
  clearCookie: nothingLater,
  clearCookies: nothingLater,
  listCookies: nothingLater,

  platformDetails: () => ({ os: "iOS", isMobile: true, name: "iOS", description: "iOS" }),
  getDeviceMake: () => "Apple",
  getDeviceModel: () => "iPhone",
  getDeviceOS: () => "iOS",
  getApplicationVersion: () => "1.0.0",
  getBuildVersion: () => "1",
  getUserAgent: async () => "memory",
  // The same for all phones, so two of them look like one device. `randomUniqueId` differs at each
  // call.
  getDeviceId: async () => "memory-phone",
  getIpAddress: async () => "127.0.0.1",
  randomUniqueId: () => crypto.randomUUID(),
  getDeviceInfo: async () => ({
    operatingSystem: "Unknown",
    osVersion: "Unknown",
    browserType: "Unknown",
    browserVersion: "Unknown",
  }),
  // Stays false even after `setFreshInstall`, which does nothing.
  isFreshInstall: async () => false,
  setFreshInstall: nothing,
  startTrace: nothingLater,
  getTrace: nothing,
  stopTrace: nothingLater,
  showAlert: nothing,
  getMarketingCloudId: async () => undefined,

  initDFP: nothing,
  getDFPSessionId: noneLater,
  getSensorData: noneLater,
  setLogLevel: nothing,
  // Does real work, unlike its neighbours: the text becomes UTF-8 bytes, is encrypted with the
  // given key and returned as Base64.
  encryptUsingRSA: async (text: string, publicKey: string) =>
    toBase64(encryptWithRSA(new TextEncoder().encode(text), publicKey)),
  getTwilioAccessToken: unavailable,
  placeVoiceCall: unavailable,
};

const permissions = {
  requestPushNotificationsPermission: async () => PushNotificationAuthorizationStatus.DENIED,
  getPushNotificationsPermissions: async () => PushNotificationAuthorizationStatus.DENIED,
  registerForPushNotifications: async () => undefined,
  requestBiometricPermission: async () => CapabilityPermissionStatus.UNAVAILABLE,
  showLocalNotification: async () => undefined,
  scheduleLocalNotification: async () => undefined,
  requestCameraPermission: async () => false,
  requestMicrophonePermission: async () => false,
  hasMicrophonePermission: async () => false,
  cancelScheduledNotification: nothingLater,

  getForegroundLocationPermissions: async () => locationDenied,
  getBackgroundLocationPermissions: async () => locationDenied,
  requestBackgroundLocationPermission: async () => locationDenied,
  canShowNativeLocationPrompt: async () => ({ success: true, deniedPermissions: locationDenied }),
  // The phone's location services are on although the app's permission is denied; the two are
  // separate answers.
  hasLocationServicesEnabled: async () => true,
  getCurrentGeoCoords: noneLater,
  isGeoFenceCapable: async () => false,
  isGeoFenceStarted: async () => false,
  startGeoFence: nothingLater,
  stopGeoFence: nothingLater,

  // Agrees with the biometric answers below. A test of biometrics has to replace them together.
  determineDeviceAuthSupport: async () => ({
    hasHardWare: false,
    isEnrolled: false,
    supportedAuthType: AuthType.NONE,
    securityLevel: AuthSecurityLevel.NONE,
  }),
  performBiometricAuthentication: async () => false,
  getAuthTypeLabel: () => "",
  isAndroidOrAuthTypeFingerprint: () => false,
  isBiometricsEnabled: async () => false,
  isBiometricsPromptShown: async () => false,
};

/**
 * Making a `canMake` check true isn't enough for a payment: the matching `perform` operation still
 * returns null until it's replaced too.
 */
const wallets = {
  canMakeApplePayPayment: async () => false,
  performApplePay: noneLater,
  completeApplePay: nothingLater,
  canMakeGooglePayPayment: async () => false,
  performGooglePay: noneLater,
  performPayPal: unavailable,
};

/**
 * Navigation changes nothing here, so the path remains "/".
 */
const webPages = {
  getLocationPathName: () => "/",
  goBack: nothing,
  navHistory: () => undefined,
  navReload: nothing,
  navigate: () => null,
  redirectToURL: nothing,
  goToURL: nothing,
  openNewUrlTab: nothing,
  openLink: async () => true,
  getBaseDomainURL: () => undefined,
  scrollToPosition: nothing,
  scrollToElement: nothingLater,
  loadScript: nothing,
  addUrlParam: nothing,
  removeUrlParam: nothing,
  refreshPage: nothing,
  getHostName: () => "localhost",
  getHostProtocol: () => "https:",
  getPreviousURL: () => "",
  getDeviceType: () => "mobile",
  getiOSversion: () => null,
  print: nothing,
};
