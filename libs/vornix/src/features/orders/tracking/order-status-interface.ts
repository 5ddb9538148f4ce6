import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { OrderStatusModel } from "./order-status-model";

/** The group's own pages use these members. */
export interface OrderStatusInterface {
  readonly orderStatusModel: OrderStatusModel;
  readonly appMessages: Messages;
  readonly analyticsModel: AnalyticsModel;
  readonly _sessionDetails: SessionDetails | null;
  readonly _appAttributes: AppAttributes | null | undefined;
  logoutReset: () => Promise<void>;
  _processAppAttributes: (attributes?: AppAttributes | null) => void;
  _processSessionDetails: (session?: SessionDetails | null) => void;

  // The order
  loadCheck: (token?: string | null, isRefresh?: boolean, isQuiet?: boolean) => Promise<void>;
  _redirectToHome: () => void;
}
