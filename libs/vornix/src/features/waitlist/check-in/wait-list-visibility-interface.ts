import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { Messages } from "vornix/core/messages/messages";
import type { WaitListVisibityRoute } from "./check-in-routes";
import type { VisitLink } from "./open-visit";
import type { Fault } from "./visit-faults";
import type { WaitListVisibilityModel } from "./wait-list-visibility-model";

/** Members that the group's own pages use. */
export interface WaitListVisibilityInterface {
  route: WaitListVisibityRoute | null | undefined;
  readonly appMessages: Messages;
  readonly waitListVisibilityModel: WaitListVisibilityModel;

  readonly analyticsModel: AnalyticsModel;
  readonly isOrderAheadEnabled: boolean;
  readonly isQualityStoryEnabled: boolean;
  readonly userPositionInWaitlist: string;

  tryAutoCheckin: (link: VisitLink) => Promise<void>;
  getWaitlistDataByVisitToken: (token: string) => Promise<void>;
  getWaitlistDataByVisitID: (
    corporationID: string | number,
    locationNumber: string | number,
    visitID: string,
  ) => Promise<void>;
  getRestaurantDetails: (restaurantNumber: string | number) => Promise<void>;
  getPDFMenuURL: () => Promise<void>;
  checkIfUserPositionExceedsThreshold: (position: number) => void;
  setUserStatus: (status?: string) => void;

  tryCheckIn: () => Promise<void>;
  _doCheckin: () => Promise<void>;
  leaveTheLine: () => Promise<boolean>;
  onPreorderDineInButtonPress: () => void;
  refreshWaitlistData: () => Promise<void> | undefined;
  handleError: (faults: Fault[], source: 0 | 1 | 2) => void;

  doReloadOnError: () => void;
  navigateToRestaurantDetails: () => void;
  onLeaveWaitlistVisibility: () => void;
}
