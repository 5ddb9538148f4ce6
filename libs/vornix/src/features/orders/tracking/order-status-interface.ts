import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { OrderStatusModel } from "./order-status-model";

/** The group's own pages call these members. */
export interface OrderStatusInterface {
  readonly orderStatusModel: OrderStatusModel;
  logoutReset: () => Promise<void>;
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;

  // The order
  loadCheck: (token?: string | null, isRefresh?: boolean, isQuiet?: boolean) => Promise<void>;
  _redirectToHome: () => void;
}
