import { requireOptionalNativeModule } from "expo";
import type { AnalyticsSdk } from "../analytics";
import type { BotManager, DeviceFingerprint } from "../fraud-signals";
import type { PerformanceMonitor } from "../performance";
import type {
  BugReporter,
  CrashReporter,
  RemoteConfiguration,
  ScreenViews,
  SessionReplay,
  UpdateService,
} from "../reporting";
import type { VoiceClient } from "../voice";
import type { ApplePay, GooglePay, PayPalVault } from "../wallets";

/* Services that need a native module. A build without the module has a stub instead. */

const unavailable = async () => {
  throw new Error("This build has no such service");
};

export const applePay = requireOptionalNativeModule<ApplePay>("ApplePay") ?? {
  canMakePayments: async () => false,
  performApplePay: unavailable,
  completeApplePay: async () => {},
};

export const googlePay = requireOptionalNativeModule<GooglePay>("GooglePay") ?? {
  setEnvironment: () => {},
  isReadyToPay: async () => false,
  requestPayment: unavailable,
};

export const payPal = requireOptionalNativeModule<PayPalVault>("BrainTree") ?? {
  startCheckout: unavailable,
};

export const fingerprint = requireOptionalNativeModule<DeviceFingerprint>("DOvuNativeBridge") ?? {
  initDFP: () => {},
  getDFPSessionId: async () => null,
};

export const botManager = requireOptionalNativeModule<BotManager>("AkamaiBMP") ?? {
  configureSDK: () => {},
  getSensorData: async () => null,
  showChallengeAction: unavailable,
  setLogLevel: () => {},
};

export const analytics = requireOptionalNativeModule<AnalyticsSdk>("MarketingAnalytics") ?? {
  trackAction: () => {},
  trackState: () => {},
  setPushIdentifier: () => {},
  getExperienceCloudId: async () => undefined,
  setPrivacyStatus: () => {},
  setLogLevel: () => {},
  describe: async () => ({}),
};

export const performance = requireOptionalNativeModule<PerformanceMonitor>(
  "PerformanceMonitor",
) ?? {
  enableCollection: async () => {},
  startTrace: async () => ({ stop: async () => {} }),
  createHttpMetric: () => ({
    start: async () => {},
    setResponse: () => {},
    stop: async () => {},
  }),
};

export const oldKeychain = requireOptionalNativeModule<{
  get(key: string): Promise<string | null>;
}>("OldKeychainAccess") ?? { get: async () => null };

export const remoteConfiguration = requireOptionalNativeModule<RemoteConfiguration>(
  "RemoteConfiguration",
) ?? {
  setDefaults: async () => {},
  fetchAndActivate: async () => {},
  getAll: () => ({}),
};

export const crashReporter = requireOptionalNativeModule<CrashReporter>("CrashReporter") ?? {
  log: () => {},
  recordError: () => {},
  setUserId: () => {},
  setAttribute: () => {},
};

export const screenViews = requireOptionalNativeModule<ScreenViews>("ScreenViews") ?? {
  logScreenView: () => {},
};

export const bugReporter = requireOptionalNativeModule<BugReporter>("BugReporter") ?? {
  setAppVersion: () => {},
  launch: async () => {},
};

export const sessionReplay = requireOptionalNativeModule<SessionReplay>("SessionReplay") ?? {
  initialize: () => {},
};

export const updates = requireOptionalNativeModule<UpdateService>("AppUpdates") ?? {
  fetch: unavailable,
};

export const voice = requireOptionalNativeModule<VoiceClient>("VoiceCalls") ?? {
  register: unavailable,
  connect: unavailable,
  getAudioDevices: async () => ({ audioDevices: [] }),
};
