/** The SDK for marketing analytics. */
export interface AnalyticsSdk {
  trackAction(name: string, context: Record<string, unknown>): void;
  trackState(name: string, context: Record<string, unknown>): void;
  setPushIdentifier(token: string): void;
  getExperienceCloudId(): Promise<string | undefined>;
  setPrivacyStatus(status: "optedIn" | "optedOut"): void;
  setLogLevel(level: "verbose" | "error"): void;
  /** Returns details for the log, such as the SDK's version. */
  describe(): Promise<Record<string, string>>;
}
