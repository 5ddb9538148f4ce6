import type { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import type {
  CapabilityPermissionStatus,
  PushNotificationAuthorizationStatus,
} from "vornix/foundation/permission-status";
import type { PlatformType } from "vornix/foundation/platform-type";
import type { AudioDevices, VoiceCall } from "./voice-call";

/**
 * The platform bridge: everything that stores and screens ask of the device, the app's storage,
 * the identity provider, the wallets and the navigator. The phone app implements it in
 * `platform/`; the web pages have an implementation of their own.
 */
export interface PlatformUtil
  extends KeyValueStores,
    Cookies,
    DeviceInformation,
    Notifications,
    LocationServices,
    Wallets,
    Analytics,
    Navigation,
    IdentityProvider,
    Biometrics,
    FraudSignals,
    VoiceCalls,
    Camera,
    WebOnly {
  PLATFORM_TYPE: (typeof PlatformType)[keyof typeof PlatformType];
}

/** A base class without methods, which the group's own pages extend. */
export const PlatformUtil = class {} as unknown as abstract new () => PlatformUtil;

type SavedFields = Record<string, unknown>;

/** Four kinds of storage; every value is text. A missing key reads as null. */
export interface KeyValueStores {
  saveInLocalStorage(key: string, text: string): Promise<void>;
  getFromLocalStorage(key: string): Promise<string | null>;
  removeFromLocalStorage(key: string): Promise<void>;
  /** Without keys, or with an empty list, it empties the whole store. */
  clearLocalStorage(keys?: string[]): Promise<void>;
  multiGetFromLocalStorage(keys: string[]): Promise<[string, string | null][]>;
  getLocalStorageKeys(): Promise<string[]>;

  saveInSessionStorage(key: string, text: string): Promise<void>;
  getFromSessionStorage(key: string): Promise<string | null>;
  removeFromSessionStorage(key: string): Promise<void>;
  clearSessionStorage(keys?: string[]): Promise<void>;
  multiGetFromSessionStorage(keys: string[]): Promise<[string, string | null][]>;
  getSessionStorageKeys(): Promise<string[]>;

  saveInSecureStore(key: string, text: string): Promise<void>;
  /** Resolves with null if the key is missing or can't be read. */
  getFromSecureStore(key: string): Promise<string | null>;
  deleteFromSecureStore(key: string): Promise<void>;
  isSecureStoreAvailable(): Promise<boolean>;

  /** Reads a value that an earlier generation of the app stored in the device's key chain. */
  getFromOldKeyChain(key: string): Promise<string | null>;

  /** Restores the model's `@persisted` fields, and saves them under the key from then on. */
  hydrateUsingLocalStorage(key: string, model: object, initial?: SavedFields): Promise<void>;
  hydrateUsingSessionStorage(key: string, model: object, initial?: SavedFields): Promise<void>;
  /** Stops saving the model. Resolves once its last state is written. */
  releasePersisted(key: string, model: object): Promise<void>;
}

export interface Cookies {
  setAPIPrefix(prefix: string): void;
  setCookie(name: string, value: string, url?: string): Promise<void>;
  getCookie(name: string, url?: string): Promise<string | null>;
  getCookies(url?: string): Promise<Record<string, string> | null>;
  clearCookie(name: string, url?: string): Promise<void>;
  clearCookies(names?: string[], url?: string): Promise<void>;
  listCookies(): Promise<void>;
}

export interface AlertButton {
  text: string;
  style?: "default" | "cancel";
  onPress?(): void;
}

export interface DeviceInformation {
  platformDetails(): { os: string; isMobile: boolean; name: string; description: string };
  getDeviceMake(): string;
  getDeviceModel(): string;
  getDeviceOS(): string;
  getApplicationVersion(): string;
  getBuildVersion(): string;
  getUserAgent(): Promise<string>;
  getDeviceId(): Promise<string>;
  getIpAddress(): Promise<string | undefined>;
  randomUniqueId(): string;
  getDeviceInfo(): Promise<{
    operatingSystem: string;
    osVersion: string;
    browserType: string;
    browserVersion: string;
  }>;
  isFreshInstall(): Promise<boolean>;
  setFreshInstall(fresh: boolean): void;
  startTrace(name: string): Promise<unknown>;
  getTrace(name: string): unknown;
  stopTrace(name: string): Promise<void>;
  /** An alert with buttons closes only when the guest presses one of them. */
  showAlert(title: string, message: string, buttons?: AlertButton[]): void;
}

export type PushStatus =
  (typeof PushNotificationAuthorizationStatus)[keyof typeof PushNotificationAuthorizationStatus];
type CapabilityStatus =
  (typeof CapabilityPermissionStatus)[keyof typeof CapabilityPermissionStatus];

export interface NotificationType {
  id?: string;
  title?: string;
  subtitle?: string;
  body?: string;
  badgeCount?: number;
  data?: Record<string, string>;
  sound?: string;
  remote?: Record<string, unknown>;
}

export interface Notifications {
  requestPushNotificationsPermission(): Promise<PushStatus>;
  getPushNotificationsPermissions(): Promise<PushStatus>;
  registerForPushNotifications(): Promise<string | undefined>;
  requestBiometricPermission(): Promise<CapabilityStatus>;
  showLocalNotification(notification: NotificationType): Promise<string | undefined>;
  scheduleLocalNotification(
    notification: NotificationType,
    timestamp: number,
  ): Promise<string | undefined>;
  cancelScheduledNotification(id?: string | null): Promise<void>;
}

export interface LocationPermissionState {
  scope: string | null;
  accuracy: string | null;
  granted: boolean;
  expires: string | number | null;
  canAskAgain: boolean;
  status: "granted" | "denied" | "undetermined" | null;
}

export interface Position {
  coords: { latitude: number; longitude: number };
}

export interface GeoFenceRegion {
  latitude: number;
  longitude: number;
  /** In metres. */
  radius: number;
  identifier?: string;
}

export interface LocationServices {
  getForegroundLocationPermissions(): Promise<LocationPermissionState>;
  getBackgroundLocationPermissions(): Promise<LocationPermissionState>;
  /** The app ignores the texts. The group's own bridge may show them before the system's dialog. */
  requestBackgroundLocationPermission(
    title?: string,
    message?: string,
  ): Promise<LocationPermissionState>;
  canShowNativeLocationPrompt(): Promise<{
    success: boolean;
    deniedPermissions: LocationPermissionState;
  }>;
  hasLocationServicesEnabled(): Promise<boolean>;
  getCurrentGeoCoords(
    highAccuracy?: boolean,
    timeout?: number,
    maxAge?: number,
  ): Promise<Position | null>;
  isGeoFenceCapable(): Promise<boolean>;
  isGeoFenceStarted(): Promise<boolean>;
  startGeoFence(region: GeoFenceRegion): Promise<void>;
  stopGeoFence(): Promise<void>;
}

/** A wallet sheet rejects with one of the shared error objects when it is cancelled or fails. */
export interface Wallets {
  canMakeApplePayPayment(merchantId?: string): Promise<boolean>;
  /** Resolves with null if the device doesn't support it. */
  performApplePay(merchantId: string, request: object): Promise<Record<string, unknown> | null>;
  completeApplePay(succeeded: boolean): Promise<void>;
  canMakeGooglePayPayment(request: object): Promise<boolean>;
  performGooglePay(request: object): Promise<Record<string, unknown> | null>;
  performPayPal(second: null, request: object): Promise<PayPalApproval>;
}

export interface PayPalAddress {
  recipientName?: string;
  line1?: string;
  line2?: string;
  city?: string;
  countryCode?: string;
  postalCode?: string;
  state?: string;
  phone?: string;
}

export interface PayPalApproval {
  approval: {
    nonce: string;
    type: "PayPalAccount";
    details: {
      payerId?: string;
      countryCode?: string;
      email?: string;
      firstName?: string;
      lastName?: string;
      phone?: string;
      billingAddress: PayPalAddress;
      shippingAddress: PayPalAddress;
    };
  };
  deviceData?: string;
}

export interface Analytics {
  /** Tracks an action, or a state if `type` isn't "ACTION". Drops events without data. */
  dispatchEvent(kind: string, name: string, data?: object | null, type?: string): void;
  getMarketingCloudId(): Promise<string | undefined>;
  flattenObjectWithDot(record: object, prefix?: string): Record<string, unknown>;
}

/** Route parameters come as a record or, from web-style callers, as a list of pairs. */
export type RouteParams = Record<string, unknown> | { name: string; value: unknown }[];

/** The phone's current route, or the browser's history. */
interface CurrentPlace extends Partial<Pick<History, "state" | "back" | "replaceState">> {
  name?: string;
  key?: string;
  params?: object;
}

export interface Navigation {
  /** Opens the screen for a web-style path. Ignores unknown paths. */
  navigateToRoute(path: string, params?: RouteParams): void;
  getLocationPathName(): string;
  goBack(): void;
  navHistory(): CurrentPlace | undefined;
  navReload(): void;
  navigate(path: string, params?: unknown): null;
  redirectToURL(url?: string | null): void;
  goToURL(url?: string | null): void;
  openNewUrlTab(url?: string | null, target?: string): void;
  /**
   * Opens a link in another app, such as "tel:" and "maps:". Resolves with false if no app can open
   * it.
   */
  openLink(url: string): Promise<boolean>;
  getBaseDomainURL(): string | undefined;
}

export interface AppAuthConfig {
  clientId: string;
  authorityBase: string;
  authorityUrlSuffix: string;
  policies: { signUpSignIn: string };
  tenantId: string;
  /** One scope, or a list of scopes. */
  scope: string | string[];
  redirectUri: { ios: string; android: string };
}

export interface IdentityProvider {
  createAuthInstance(config: AppAuthConfig): void;
  authenticateUser(
    forCreateAccount?: boolean,
  ): Promise<{ isNewUser: boolean; accessToken: string; isSocialFlow: boolean }>;
  /** Resolves with an access token, or with null if no guest is remembered. */
  trySilentAuthentication(): Promise<string | null>;
  signOutUser(option?: unknown): Promise<void>;
  isUserLoggedIn(): boolean;
  removeAzureAuthUserID(): Promise<void>;
}

export interface DeviceAuth {
  hasHardWare: boolean;
  isEnrolled: boolean;
  supportedAuthType: (typeof AuthType)[keyof typeof AuthType] | null;
  securityLevel: (typeof AuthSecurityLevel)[keyof typeof AuthSecurityLevel];
}

export interface Biometrics {
  deviceAuth?: DeviceAuth;
  determineDeviceAuthSupport(): Promise<DeviceAuth>;
  performBiometricAuthentication(retryLoop?: boolean): Promise<boolean>;
  getAuthTypeLabel(): string;
  isAndroidOrAuthTypeFingerprint(): boolean;
  isBiometricsEnabled(cancelPending?: boolean): Promise<boolean>;
  isBiometricsPromptShown(): Promise<boolean>;
}

export interface FraudSignals {
  initDFP(tenantId: string): void;
  getDFPSessionId(): Promise<string | null>;
  getSensorData(): Promise<string | null>;
  setLogLevel(level: string): void;
  /** Encrypts a card field with the payment gateway's public key. */
  encryptUsingRSA(text: string, publicKey: string): Promise<string>;
}

export interface VoiceCalls {
  /** Shows the system's dialog unless the guest has decided already. */
  requestMicrophonePermission(): Promise<boolean>;
  hasMicrophonePermission(): Promise<boolean>;
  /** Fetches the token that `placeVoiceCall` needs. */
  getTwilioAccessToken(identity: string, applicationSid?: string): Promise<string>;
  /** Calls a restaurant. The code that calls this has to end the call. */
  placeVoiceCall(
    token: string,
    parameters: Record<string, string>,
  ): Promise<{ call: VoiceCall; audioDevices: AudioDevices }>;
}

export interface Camera {
  /** Shows the system's dialog unless the guest has decided already. */
  requestCameraPermission(): Promise<boolean>;
}

/** Used by code that the web pages share. On the phone, most of these do nothing. */
export interface WebOnly {
  scrollToPosition(to: number, callback?: () => void, duration?: number): void;
  scrollToElement(ref: unknown, topOffset?: number): Promise<void>;
  loadScript(url: string, key: string, onLoad?: () => void): void;
  addUrlParam(name: string, value: string): void;
  removeUrlParam(name: string): void;
  refreshPage(): void;
  getHostName(): string;
  getHostProtocol(): string;
  getPreviousURL(): string;
  getDeviceType(): string;
  getiOSversion(): string | null;
  print(ref?: unknown): void;
}
