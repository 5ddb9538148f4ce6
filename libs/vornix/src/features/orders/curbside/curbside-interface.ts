import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { CurbsideModel } from "./curbside-model";

/** The group's own pages use these members. */
export interface CurbsideInterface {
  readonly curbsideModel: CurbsideModel;
  readonly analyticsModel: AnalyticsModel;
  curbsideCheckInTime: string | null;

  // The check
  loadCheck: (token?: string | null) => Promise<void>;

  // The order that this phone awaits
  checkIfCurbsideEnabled: () => Promise<{
    enabled?: boolean;
    checkReference?: string;
    orderId?: string;
    email?: string;
  }>;
  fetchCurbsideCheckSummary: () => Promise<void>;
  fetchCurbsideOrderSummary: (key: string) => Promise<void>;

  // Check-in
  checkin: () => Promise<void>;

  // Analytics
  readonly analyticsPayload: object;
  readonly analyticsPayloadWithGeoFenceData: object;
  dispatchCurbsideInitialAnalyticsOnMount: () => void;
  dispatchCurbsideCheckinSuccessEvent: () => void;
  dispatchCheckInErrorEvent: () => void;
  dispatchPushNotificationEnabledEvent: () => void;
}
