import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { JoinWaitlistModel } from "./join-waitlist-model";

/** Members that the group's own pages use. */
export interface JoinWaitlistInterface {
  hideWaitListInfoOnConfPage: boolean;
  guestOnWaitlist: boolean;
  isWaitlistError: boolean;
  readonly joinWaitlistModel: JoinWaitlistModel;
  readonly fromLocationSearch: boolean;
  readonly _sessionDetails: SessionDetails | null;
  readonly _appAttributes: AppAttributes | null;

  readonly analyticsModel: AnalyticsModel;
  readonly shouldDisableJoinWL: boolean;
  readonly restDetURL: string;
  readonly customMapMarker: string | undefined;
  readonly isQualityStoryEnabled: boolean;
  restNumFromSession: () => string | number | undefined;

  getJoinWaitListData: () => Promise<void>;
  getWaitTime: (restaurantNum: string | number) => Promise<void>;
  setUserInfoForWaitlistForm: () => void;

  createWaitlist: () => Promise<void>;
  editPartySize: (partySize: number) => Promise<void>;
  deleteWaitlist: () => Promise<void>;
  getWaitlist: () => Promise<void>;
  getEditWaitlistData: () => Promise<void>;
  loadAndGetWaitlistId: () => Promise<string | null>;
  loadWineWhileYouWaitInfo: () => Promise<WaitlistRestaurant["promoInfo"]>;
  storeWebaheadAndWWYWInfo: () => Promise<void>;
  loadAndSetWaitlistId: () => Promise<void>;
  resetAndClearLocalStorageWLValues: () => Promise<void>;
  hideWaitTimeOnConfPage: () => Promise<void>;
  showCancelWaitlistSuccessMessage: (url?: string) => void;

  redirectToJoinWaitlist: () => void;
  redirectToWaitlistConfirmation: () => void;
  redirectToRestDetails: () => Promise<void>;
  redirectToOrderWhileYouWait: () => void;
}
