import type { SystemInformation } from "../system";
import { simulateBiometrics } from "./biometrics";
import { SimulatedLinks } from "./incoming-links";
import { SimulatedGeoFence, simulateLocation } from "./location";
import { SimulatedNotifications } from "./notifications";
import { simulatePermission } from "./permission";
import { PhoneState } from "./phone-state";
import { type Ask, simulateAlerts } from "./prompts";
import {
  AnalyticsLog,
  CrashLog,
  ScreenViewLog,
  SimulatedConfiguration,
  simulatedBotManager,
  simulatedFingerprint,
  simulatedUpdates,
  TraceLog,
} from "./services";
import { SimulatedVoice } from "./voice";
import { simulateWallets } from "./wallets";

const systems: Record<SystemInformation["os"], SystemInformation> = {
  ios: {
    os: "ios",
    osVersion: "26.1",
    apiLevel: 0,
    brand: "Apple",
    modelId: "iPhone18,1",
    applicationVersion: "1.0.0",
    buildVersion: "1",
  },
  android: {
    os: "android",
    osVersion: "16",
    apiLevel: 36,
    brand: "google",
    modelId: "Pixel 10",
    applicationVersion: "1.0.0",
    buildVersion: "1",
  },
};

/** Creates a simulated phone. `ask` answers the system's dialogs. */
export function simulatePhone(system: Partial<SystemInformation>, ask: Ask) {
  const phone = new PhoneState();
  const notifications = new SimulatedNotifications(phone, ask);
  return {
    phone,
    system: { ...systems[system.os ?? "ios"], ...system },
    alerts: simulateAlerts(ask),
    location: simulateLocation(phone, ask),
    geoFence: new SimulatedGeoFence(phone),
    notificationCentre: notifications,
    push: notifications,
    incomingLinks: new SimulatedLinks(),
    sensor: simulateBiometrics(phone, ask),
    microphone: simulatePermission(phone, "microphone", ask),
    camera: simulatePermission(phone, "camera", ask),
    voice: new SimulatedVoice(phone),
    ...simulateWallets(ask),
    analytics: new AnalyticsLog(),
    performance: new TraceLog(),
    fingerprint: simulatedFingerprint,
    botManager: simulatedBotManager,
    remoteConfiguration: new SimulatedConfiguration(),
    crashReporter: new CrashLog(),
    screenViews: new ScreenViewLog(),
    bugReporter: { setAppVersion: () => {}, launch: async () => {} },
    sessionReplay: { initialize: () => {} },
    backgroundFetch: { configure: async () => "available" },
    updates: simulatedUpdates,
  };
}
