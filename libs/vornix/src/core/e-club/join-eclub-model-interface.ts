import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SisterClub } from "../account/sister-clubs";

/** The group's own pages use these members. */
export interface JoinEclubModelInterface {
  firstName: string;
  lastName: string;
  email: string;
  dob: string | null;
  preferredLocationDetails: RestaurantRecord | null;
  isSubmitClicked: number;
  unsubEmail: string;
  isUnsubscribeSubmitClicked: number;
  hasUnsubscribedSuccessfully: boolean;
  isFromAppPunchout: boolean;
  joinEclubContainerRefs: Record<string, unknown>;
  userInfo: unknown;
  signUpSource: string | undefined;
  subscriptionStatus: string | undefined;
  errObj: unknown;
  isChangeLocationModalOpen: boolean;
  selectedLocationState: string;
  isLocationsListLoading: boolean;
  zipCode: string;
  readonly secondarySubscriptions: string[];
  setSecondarySubscriptions: string[];
  setAppAttributes: (attributes: AppAttributes) => void;
  readonly errors: Partial<Record<"firstName" | "lastName" | "zipCode" | "email", string>>;
  readonly isValid: boolean;
  readonly unsubErrors: Partial<Record<"unsubEmail", string>>;
  readonly isUnsubValid: boolean;
  readonly secondarySignupSources: SisterClub[];
  readonly showBackgroundBuildingImage: boolean | undefined;
  readonly joinEclubMobileSMSUrl: string | undefined;
  readonly eclubExternalURL: string | undefined;
  readonly showEclubField: boolean;
  readonly hideRestOfTheBrands: boolean;
}
