import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { TrackingStep } from "./tracking-steps";

/** The group's own pages use these members. */
export interface OrderStatusModelInterface {
  setCheckSummaryData: (check?: CheckSummary | null) => void;
  setRestaurantData: (restaurant?: RestaurantDetails | null) => void;
  setSessionDetails: (session?: SessionDetails | null) => void;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  setIsCheckSummaryLoading: (isLoading: boolean) => void;
  readonly isCheckSummaryLoading: boolean;
  readonly checkSummaryLastUpdated: string | undefined;

  // Progress
  readonly isOrderCheckOpen: boolean;
  readonly isOrderFiredToKitched: boolean;
  readonly isOrderPrepared: boolean;
  readonly isOrderCheckClosed: boolean;
  readonly orderTrackingStatusStates: TrackingStep[];
  readonly isDynamicVerbiageEnabled: boolean;

  // The order
  readonly orderId: string;
  readonly amount: string;
  readonly tokenID: string | undefined;
  readonly checkHasNoPayment: boolean | undefined;
  readonly isPayNowButtonEnabled: boolean;

  // The restaurant
  readonly restaurantName: string | undefined;
  readonly restaurantPhoneNumber: string | undefined;

  // The pickup
  readonly pickUpTime: string;
  readonly isPickUpTimePassed: boolean;
  readonly timeMessageForPackingInProgress: string;

  // Curbside check-in
  readonly isCurbsideTogo: boolean;
  readonly vehicleInformation: { vehicleType?: string; vehicleColor?: string } | undefined;
  readonly parkingSpot: string | undefined;
  readonly isCheckInAvailable: boolean | undefined;
  readonly isCheckInAvailableByTimeCondition: boolean;
  readonly checkInAvailableAfter: number;
  readonly isGuestCheckedIn: boolean;
  readonly isCheckedIn: boolean;

  // Automatic refresh
  readonly orderTrackingTimeCounter: boolean;
  readonly orderTracingCounterThreshold: number;
}
