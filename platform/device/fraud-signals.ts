/** Recognises a phone from which payments were forged before. */
export interface DeviceFingerprint {
  initDFP(tenantId: string): void;
  getDFPSessionId(): Promise<string | null>;
}

export type BotManagerLogLevel = "info" | "warn" | "error" | "none";

/** Tells a guest's phone from a script. */
export interface BotManager {
  configureSDK(servicesUrl: string): void;
  getSensorData(): Promise<string | null>;
  showChallengeAction(...parts: unknown[]): Promise<{ challengeActionStatus: unknown }>;
  setLogLevel(level: BotManagerLogLevel): void;
}
