import type { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import type {
  CapabilityPermissionStatus,
  PushNotificationAuthorizationStatus,
} from "vornix/foundation/permission-status";
import type { PlatformType } from "vornix/foundation/platform-type";
import type { AudioDevices, VoiceCall } from "./voice-call";

/**
 * The platform bridge, through which stores use the device or the browser. `platform/` implements
 * it. The web site has some operations of its own in `site/bridge/`.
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

/** An empty base class for the bridges of the group's own pages. */
export const PlatformUtil = class {} as unknown as abstract new () => PlatformUtil;

type SavedFields = Record<string, unknown>;

/** Storage for texts. A missing key reads as null. */
export interface KeyValueStores {
  saveInLocalStorage(key: string, text: string): Promise<void>;
  getFromLocalStorage(key: string): Promise<string | null>;
  removeFromLocalStorage(key: string): Promise<void>;
  /** Clears the whole store if no keys are passed. */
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

  /** Reads a value that an old version of the app stored in the device's key chain. */
  getFromOldKeyChain(key: string): Promise<string | null>;

  /** Restores the model's `@persisted` fields, and saves them when they change. */
  hydrateUsingLocalStorage(key: string, model: object, initial?: SavedFields): Promise<void>;
  hydrateUsingSessionStorage(key: string, model: object, initial?: SavedFields): Promise<void>;
  /** Saves pending changes, and stops saving the model. */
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
  /** The app and the site ignore the texts. */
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

/** A cancelled or failed wallet sheet rejects with one of the `Errors`. */
export interface Wallets {
  canMakeApplePayPayment(merchantId?: string): Promise<boolean>;
  /** Resolves with null if the device doesn't support Apple Pay. */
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
  /** Ignores events without data. */
  dispatchEvent(kind: string, name: string, data?: object | null, type?: string): void;
  getMarketingCloudId(): Promise<string | undefined>;
  flattenObjectWithDot(record: object, prefix?: string): Record<string, unknown>;
}

export type RouteParams = Record<string, unknown> | { name: string; value: unknown }[];

/** The phone's current route, or the browser's history. */
interface CurrentPlace extends Partial<Pick<History, "state" | "back" | "replaceState">> {
  name?: string;
  key?: string;
  params?: object;
}

export interface Navigation {
  /** Opens a page by its path, or a screen of the phone app by its path or name. */
  navigateToRoute(path: string, params?: RouteParams): void;
  getLocationPathName(): string;
  goBack(): void;
  navHistory(): CurrentPlace | undefined;
  navReload(): void;
  /** Opens directions to a place on web pages. */
  navigate(latitude: string, longitude?: unknown): null;
  redirectToURL(url?: string | null): void;
  goToURL(url?: string | null): void;
  openNewUrlTab(url?: string | null, target?: string): void;
  /** Opens a link, such as "tel:" or "maps:". Resolves with false if that isn't possible. */
  openLink(url: string): Promise<boolean>;
  getBaseDomainURL(): string | undefined;
}

export interface AppAuthConfig {
  clientId: string;
  authorityBase: string;
  authorityUrlSuffix: string;
  policies: { signUpSignIn: string };
  tenantId: string;
  scope: string | string[];
  redirectUri: { ios: string; android: string };
}

export interface IdentityProvider {
  createAuthInstance(config: AppAuthConfig): void;
  authenticateUser(
    forCreateAccount?: boolean,
  ): Promise<{ isNewUser: boolean; accessToken: string; isSocialFlow: boolean }>;
  /** Resolves with the remembered guest's access token. Null if no guest is remembered. */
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
  encryptUsingRSA(text: string, publicKey: string): Promise<string>;
}

export interface VoiceCalls {
  /** Shows the system's dialog if needed. */
  requestMicrophonePermission(): Promise<boolean>;
  hasMicrophonePermission(): Promise<boolean>;
  /** Fetches the token that `placeVoiceCall` needs. */
  getTwilioAccessToken(identity: string, applicationSid?: string): Promise<string>;
  /** The returned call lasts until one side ends it. */
  placeVoiceCall(
    token: string,
    parameters: Record<string, string>,
  ): Promise<{ call: VoiceCall; audioDevices: AudioDevices }>;
}

export interface Camera {
  /** Shows the system's dialog if needed. */
  requestCameraPermission(): Promise<boolean>;
}

/** For web pages. On the phone, these do nothing or return fixed values. */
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
