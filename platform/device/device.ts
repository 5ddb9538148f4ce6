import type { AnalyticsSdk } from "./analytics";
import type { BiometricSensor } from "./biometrics";
import type { Connectivity } from "./connectivity";
import type { CookieJar } from "./cookie-jar";
import type { BotManager, DeviceFingerprint } from "./fraud-signals";
import type { IncomingLinks } from "./incoming-links";
import type { GeoFence, LocationService } from "./location";
import type { NotificationCentre, PushService } from "./notifications";
import type { PerformanceMonitor } from "./performance";
import type { Permission } from "./permission";
import type { PinnedRequests } from "./pinned-request";
import type {
  BackgroundFetch,
  BugReporter,
  CrashReporter,
  RemoteConfiguration,
  ScreenViews,
  SessionReplay,
  UpdateService,
} from "./reporting";
import type { SignInBrowser } from "./sign-in-browser";
import type { SecureStore, TextStore } from "./storage";
import type { Alerts, SystemInformation } from "./system";
import type { VoiceClient } from "./voice";
import type { ApplePay, GooglePay, PayPalVault } from "./wallets";

export type Fetch = (address: string, options?: RequestInit) => Promise<Response>;

/** A phone or a browser, and outside services such as analytics. */
export interface Device {
  system: SystemInformation;
  alerts: Alerts;
  local: TextStore;
  session: TextStore;
  /** Registers a function that saves data when the guest leaves a web page. */
  beforeLeaving?: (save: () => void) => void;
  secure: SecureStore;
  /** Data that an earlier version of the app has saved on an iPhone. */
  oldKeychain: { get(key: string): Promise<string | null> };
  cookies: CookieJar;
  connectivity: Connectivity;
  fetch: Fetch;
  pinnedRequests: PinnedRequests;
  getRandomBytes(length: number): Uint8Array;

  location: LocationService;
  geoFence: GeoFence;
  notificationCentre: NotificationCentre;
  push: PushService;
  sensor: BiometricSensor;
  links: { open(url: string): Promise<unknown>; openSettings(): Promise<unknown> };
  incomingLinks: IncomingLinks;
  signInBrowser: SignInBrowser;
  microphone: Permission;
  camera: Permission;
  voice: VoiceClient;

  applePay: ApplePay;
  googlePay: GooglePay;
  payPal: PayPalVault;

  analytics: AnalyticsSdk;
  performance: PerformanceMonitor;
  remoteConfiguration: RemoteConfiguration;
  crashReporter: CrashReporter;
  screenViews: ScreenViews;
  bugReporter: BugReporter;
  sessionReplay: SessionReplay;
  backgroundFetch: BackgroundFetch;
  updates: UpdateService;
  fingerprint: DeviceFingerprint;
  botManager: BotManager;
}
