import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { PrivateDiningModel } from "./model/private-dining-model";

/** Members that the group's own pages use. */
export interface PrivateDiningInterface {
  readonly privateDiningModel: PrivateDiningModel;
  readonly _sessionDetails: SessionDetails | null;
  readonly _appAttributes: AppAttributes | null | undefined;
  _processSessionDetails: (details: SessionDetails | null) => void;
  _processAppAttributes: (attributes?: AppAttributes | null) => void;
  readonly restaurantNumber: string | number | undefined;
  checkForLocationModal: () => void;
  getPrivateDiningRestuarants: (restaurantNumber?: unknown) => Promise<void>;
  selectLocation: (restaurantNumber: string | number) => Promise<void>;

  // The request
  fetchTimeSlotsForSelectedDate: () => Promise<boolean>;
  createPrivateDining: () => Promise<void>;
  dispatchPrivateDiningRequestSuccess: () => void;

  // The pages
  getContentIDsByPageType: (pageType: string) => string[];
  getPageContentWithIDs: (contentIds: string[]) => Promise<void>;
  dispathPageViewEvent: (route: string) => void;
  goToPDHome: () => void;
  goToPDConfirmation: () => void;
}
