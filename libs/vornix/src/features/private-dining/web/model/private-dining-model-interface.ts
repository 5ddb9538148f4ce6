/*
 * Describes the state that the private dining pages, the request form and the restaurant dialog
 * share; `PrivateDiningModel` implements it, partly through its base class `RequestForm`. Answers
 * and loaded data are written here, and the derived members follow from them without a call to
 * refresh. The brand code in `appAttributes` decides the differences between brands, while the
 * selected restaurant decides the documents, the hours and, together with the brand, the pages.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { PrivateDiningRequestFormTabs } from "vornix/foundation/restaurant-constants";
import type { PrivateDiningPage } from "./pages";
import type { PhoneCountry } from "./request-form";
import type { EventField } from "./request-rules";

/** Members that the group's own pages use. */
export interface PrivateDiningModelInterface {
  // The event
  selectedDineInDate: Date | "";
  selectedDineInTime: string;
  /**
   * Brand PQ, for example, accepts 1 to 999 here and treats an empty text as too few.
   */
  noOfGuests: string;
  selectedPartySize: string;
  selectedPurpose: string;
  specialRequests: string | undefined;
  splInstStatus: boolean;
  setSelectedDineInDate: (day: Date | "") => void;
  setSelectedDineInTime: (time: string) => void;
  setNoOfGuests: (count: string) => void;
  setSelectedPartySize: (count: string) => void;
  setSelectedPurpose: (purpose: string) => void;
  setSpecialRequests: (text: string) => void;
  /**
   * Passing false also empties `specialRequests`.
   */
  setSplInstStatus: (isOn: boolean) => void;

  // The guest
  firstName: string | undefined;
  lastName: string | undefined;
  email: string | undefined;
  phone: string | undefined;
  phoneCountryCode: PhoneCountry;
  company: string | undefined;
  zipCode: string;
  dob: string | undefined;
  eclubOption: boolean;
  secondarySub: boolean;
  secondarySubscriptions: string[];
  isFirstTime: boolean;
  isFirstTimeAtLocation: boolean;
  setFirstName: (name: string) => void;
  setLastName: (name: string) => void;
  setEmail: (address: string) => void;
  setCompany: (name: string) => void;
  setZipCode: (code: string) => void;
  /**
   * Stores a formatted number instead of the typed text: "1 214 555 1234" becomes "(214)
   * 555-1234", while the country "INT" keeps just the digits.
   */
  setPhone: (typed: string | undefined) => void;
  /**
   * Switching to "INT" empties `phone`, so set the country before the number.
   */
  setPhoneCountryCode: (country: PhoneCountry) => void;
  setUserData: (profile: UserProfile | null | undefined) => void;

  // The steps
  requestFormActiveTab: PrivateDiningRequestFormTabs;
  isEventDetailsFormChanged: Partial<
    Record<
      | "noOfGuests"
      | "selectedDineInDate"
      | "selectedDineInTime"
      | "selectedPurpose"
      | "selectedPartySize",
      boolean
    >
  >;
  isContactDetailsSubmitted: boolean;
  diningRequestFormInputRefs: Record<string, unknown>;
  showCancelPrivateDiningMessage: boolean;
  isPrivateDiningSubmiting: boolean;
  showConfirmationPage: boolean;
  setRequestFormActiveTab: (step: PrivateDiningRequestFormTabs) => void;
  setIsEventDetailsFormChanged: (fields: Partial<Record<EventField, boolean>>) => void;
  markEventDetailsDirty: (field: EventField, isTouched: boolean) => void;
  setIsContactDetailsSubmitted: (isSubmitted: boolean) => void;
  setDiningRequestFormInputRefs: (elements: Record<string, unknown>) => void;
  setShowCancelPrivateDiningMessage: (isShown: boolean) => void;
  setIsPrivateDiningSubmiting: (isSubmitting: boolean) => void;
  setShowConfirmationPage: (isShown: boolean) => void;

  // Validation
  readonly eventDetailsErrors: Partial<
    Record<
      | "noOfGuests"
      | "selectedDineInDate"
      | "selectedDineInTime"
      | "selectedPurpose"
      | "selectedPartySize",
      string
    >
  >;
  readonly contactDetailsErrors: Partial<
    Record<"firstName" | "lastName" | "email" | "phone", string>
  >;
  readonly isEventDetailsValid: boolean;
  readonly isContactDetailsValid: boolean;
  getFormError: (field: string) => string;
  getErrorMessagesFromAPI: (field: string) => string | undefined;

  // The site's settings and the guest's session
  appAttributes: AppAttributes | null | undefined;
  sessionDetails: SessionDetails | null | undefined;
  setAppAttributesData: (attributes: AppAttributes | null | undefined) => void;
  setSessionDetails: (details: SessionDetails | null | undefined) => void;

  // Differences between brands
  readonly isGroupDiningSupported: boolean;
  readonly hideSecondarySignupSources: boolean;
  readonly showInternationalPhoneOption: boolean;
  readonly showPdBackground: boolean;
  /**
   * The tabs append a slash and the page's path to this, as in "/group-dining/home", so it has no
   * slash at its end.
   */
  readonly privateDiningURLPath: string;
  readonly restaurantsThatSupport10Guests: readonly string[];
  readonly doesSelectedRestaurantSupports10PartySize: boolean;
  readonly showAdditionalMenuForPD: readonly string[];
  readonly showAdditionalMenuForPDEnabled: boolean;
  readonly secondarySignupSources: { clubName: string; imageName: string | undefined }[];

  // The restaurant of the request
  selectedRestDetails: RestaurantRecord | null | undefined;
  readonly restClosedDays: string[] | undefined;
  /**
   * The restaurant's first phone number, not its `restaurantNumber`; empty if it has none.
   */
  readonly formattedRestaurantNumber: string;
  readonly restDocuments: { docType: string; docUrl: string; title?: string }[] | undefined;
  readonly eventGuideLink: string;
  readonly floorPlanDownloadLink: string;
  /**
   * Undefined while the restaurant has no documents, but an empty list if none of its documents is
   * a sample menu.
   */
  readonly sampleMenus: { docType: string; docUrl: string; title?: string }[] | undefined;

  // Possible days, times and purposes
  readonly privateDineDateInterval: number | undefined;
  /**
   * Counts from the current moment and keeps its time of day: on June 5 at noon, an interval of 3
   * gives June 8 at noon. A missing interval counts as 0 days.
   */
  readonly minPrivateDiningDate: Date;
  /**
   * Empty until a date is chosen, and also when the restaurant has no hours for that weekday.
   */
  readonly privateDiningTimeSlots: string[];
  readonly formattedSelectedDineInDate: string;
  readonly privateDinePurpose: string[];

  // Restaurants to choose from
  locationsList: RestaurantRecord[];
  isLocationsListLoading: boolean;
  isChangeLocationModalOpen: boolean;
  /**
   * Holds "all" or a state's name, whose case doesn't matter.
   */
  selectedLocationState: string;
  readonly allPrivateDiningStates: string[];
  readonly sortedPrivateDiningLocations: { stateName: string; locations: RestaurantRecord[] }[];
  readonly isPDEnabledForSelectedRestaurant: boolean;
  /**
   * Searches `locationsList`, so the list must have loaded first; an unknown number leaves the
   * selection as it is.
   */
  showSelctedStateByDefault: (
    restaurantNumber: string | number | null | undefined,
  ) => Promise<void>;

  // The pages
  pageContent: Record<string, string> | null | undefined;
  setPageContent: (content: Record<string, string>) => void;
  readonly privateDiningConfigs: PrivateDiningPage[];
  /**
   * Leaves out the last entry of `privateDiningConfigs`, so the order of the pages in the setting
   * matters.
   */
  readonly tabsItemList: { label: string; path: string }[];
}
