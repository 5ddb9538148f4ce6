import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Visit, VisitResponse } from "vornix/api/types/waitlist-types";
import type { WaitlistRow } from "./full-waitlist";
import type { LocalVisitStatus } from "./visit-status";

/** Members that the group's own pages use. */
export interface WaitListVisibilityModelInterface {
  visitIdLocalStatus: LocalVisitStatus | null | undefined;

  token: string | undefined;
  corporationID: string | number | undefined;
  locationNumber: string | number | undefined;
  visitID: string | undefined;
  isByVisitToken: boolean | null;
  isByVisitId: boolean | null;

  visitData: Visit | null;
  restaurantDetails: RestaurantDetails | undefined;
  appAttributes: AppAttributes | null | undefined;
  pdfMenuUrl: string | null | undefined;
  didUserPositionExceedsThreshold: boolean;

  isCheckinLoading: boolean;
  wlErrorCode: string | undefined;
  wlErrorMessage: string | undefined;
  showLocationPermissionModal: boolean;
  showRetryLocationModal: boolean;
  showJoinWaitlistSuccessModal: boolean;
  showLeaveWaitlistModal: boolean;
  showHelpModal: boolean;

  setVisitData: (visit: Visit | null) => void;
  setFullWaitlist: (waitlist: VisitResponse["waitlist"]) => void;
  setRestaurantDetails: (restaurant?: RestaurantDetails) => void;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  readonly fullWaitlist: WaitlistRow[] | undefined;
  readonly partySize: number | undefined;
  readonly maxWaitlistPostionThreshold: string | undefined;

  readonly isOrderAheadEnabled: boolean;
  readonly isRemoteCheckinEnabled: boolean | undefined;
  readonly isFullWLVisibilityEnabled: boolean | undefined;
  readonly enableGeoFence: boolean;
  readonly geoFenceLocationRadius: string | number;

  readonly directionsLink: string;
  readonly shareBtnText: string;
  shareBtnURL: (useCurrentPage?: boolean) => string;
  shareRestInfo: (useCurrentPage?: boolean) => void;
}
