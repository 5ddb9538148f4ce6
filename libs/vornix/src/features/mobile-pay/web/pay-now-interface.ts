import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";

/** The group's own pages use these members. */
export interface PayNowInterface {
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  logoutReset: () => Promise<void>;
  loadCheck: (token?: string | null) => Promise<void>;
  _redirectToHome: () => void;
}
