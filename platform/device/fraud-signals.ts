/** Identifies the device for fraud checks. */
export interface DeviceFingerprint {
  initDFP(tenantId: string): void;
  getDFPSessionId(): Promise<string | null>;
}

export type BotManagerLogLevel = "info" | "warn" | "error" | "none";

/** Distinguishes guests from scripts. */
export interface BotManager {
  configureSDK(servicesUrl: string): void;
  getSensorData(): Promise<string | null>;
  showChallengeAction(...parts: unknown[]): Promise<{ challengeActionStatus: unknown }>;
  setLogLevel(level: BotManagerLogLevel): void;
}
