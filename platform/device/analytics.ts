/** The marketing analytics SDK. It sends in the background. */
export interface AnalyticsSdk {
  trackAction(name: string, context: Record<string, unknown>): void;
  trackState(name: string, context: Record<string, unknown>): void;
  setPushIdentifier(token: string): void;
  getExperienceCloudId(): Promise<string | undefined>;
}
