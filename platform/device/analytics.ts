/** The marketing analytics SDK. It sends in the background. */
export interface AnalyticsSdk {
  trackAction(name: string, context: Record<string, unknown>): void;
  trackState(name: string, context: Record<string, unknown>): void;
  setPushIdentifier(token: string): void;
  getExperienceCloudId(): Promise<string | undefined>;
  setPrivacyStatus(status: "optedIn" | "optedOut"): void;
  setLogLevel(level: "verbose" | "error"): void;
  /** Versions, identities and settings, for the log of development builds. */
  describe(): Promise<Record<string, string>>;
}
