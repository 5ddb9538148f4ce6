import { observable, runInAction } from "mobx";
import type { AnalyticsSdk } from "../analytics";
import type { BotManager, DeviceFingerprint } from "../fraud-signals";
import type { PerformanceMonitor } from "../performance";
import type { CrashReporter, RemoteConfiguration, ScreenViews, UpdateService } from "../reporting";

interface TrackedEvent {
  type: "action" | "state";
  name: string;
  context: Record<string, unknown>;
}

/** Keeps the latest analytics events. */
export class AnalyticsLog implements AnalyticsSdk {
  readonly events = observable.array<TrackedEvent>([], { deep: false });
  pushIdentifier: string | undefined;

  trackAction(name: string, context: Record<string, unknown>) {
    this.add({ type: "action", name, context });
  }

  trackState(name: string, context: Record<string, unknown>) {
    this.add({ type: "state", name, context });
  }

  setPushIdentifier(token: string) {
    this.pushIdentifier = token;
  }

  async getExperienceCloudId() {
    return "simulated-visitor";
  }

  setPrivacyStatus() {}

  setLogLevel() {}

  async describe() {
    return { version: "simulated" };
  }

  private add(event: TrackedEvent) {
    runInAction(() => {
      this.events.push(event);
      if (this.events.length > 500) this.events.shift();
    });
  }
}

export class TraceLog implements PerformanceMonitor {
  readonly running: string[] = [];

  async enableCollection() {}

  async startTrace(name: string) {
    this.running.push(name);
    return { stop: async () => void this.running.splice(this.running.indexOf(name), 1) };
  }

  createHttpMetric() {
    return { start: async () => {}, setResponse: () => {}, stop: async () => {} };
  }
}

export const simulatedFingerprint: DeviceFingerprint = {
  initDFP: () => {},
  getDFPSessionId: async () => "simulated-fingerprint",
};

export const simulatedBotManager: BotManager = {
  configureSDK: () => {},
  getSensorData: async () => "simulated-sensor-data",
  showChallengeAction: async () => ({ challengeActionStatus: "success" }),
  setLogLevel: () => {},
};

/** Simulates a download without changing any code. */
export const simulatedUpdates: UpdateService = {
  async fetch(_key, onProgress) {
    const totalBytes = 2048;
    for (let receivedBytes = 0; receivedBytes <= totalBytes; receivedBytes += 256) {
      onProgress({ receivedBytes, totalBytes });
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  },
};

export class CrashLog implements CrashReporter {
  readonly lines: string[] = [];
  readonly errors: Error[] = [];
  readonly attributes: Record<string, string> = {};
  userId: string | undefined;

  log(line: string) {
    this.lines.push(line);
    if (this.lines.length > 500) this.lines.shift();
  }

  recordError(error: Error) {
    this.errors.push(error);
  }

  setUserId(id: string) {
    this.userId = id;
  }

  setAttribute(name: string, value: string) {
    this.attributes[name] = value;
  }
}

export class ScreenViewLog implements ScreenViews {
  readonly names: string[] = [];

  logScreenView(name: string) {
    this.names.push(name);
  }
}

/** Tests can set values in `remote`. All other settings keep their defaults. */
export class SimulatedConfiguration implements RemoteConfiguration {
  readonly remote: Record<string, string> = {};
  private defaults: Record<string, string> = {};

  async setDefaults(settings: Record<string, string>) {
    this.defaults = settings;
  }

  async fetchAndActivate() {}

  getAll() {
    return { ...this.defaults, ...this.remote };
  }
}
