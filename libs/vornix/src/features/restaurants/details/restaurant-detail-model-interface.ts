import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Amenity, RestaurantDetails, Targeter } from "vornix/api/types/restaurant-types";
import type { UserProfile } from "vornix/api/types/user-types";
import type { WaitlistStatusType } from "vornix/foundation/restaurant-constants";

/** The group's own pages use these members. */
export interface RestaurantDetailModelInterface {
  selectedRestaurantInLocation: RestaurantDetails | null;
  appAttributes: AppAttributes | null;
  userProfile: UserProfile | null;
  targeters: Targeter | null;
  setAppAttributes: (attributes: AppAttributes | null) => void;
  setUserProfile: (profile: UserProfile | null) => void;
  setTargeters: (response?: { targeter?: Targeter }) => void;

  // The restaurant and its hours
  readonly restaurantAmenities: Amenity[];
  readonly restaurantStatusMessage: string;
  readonly holidayMessage: string;
  isRestaurantClosed: (
    timeZone: string | null | undefined,
    holidays: readonly string[] | null | undefined,
    daysFromToday?: number,
  ) => boolean;
  readonly restOpensinFuture: boolean;
  readonly isPermanentlyClosed: boolean | undefined;
  readonly showOrderAhead: boolean;
  readonly showHappyHour: boolean | undefined;
  readonly showEventCalendar: boolean | undefined;

  // Waitlist and reservations
  readonly waitlistAvailabilityStatus: WaitlistStatusType;
  waitlistAndReservationAvailabilityDescription: () => string;
  readonly hideWaitlistSection: boolean;
  readonly isWaitlistSectionButtonDisabled: boolean;
  readonly isReservationEnabled: boolean;
  siteReservationEnabled: () => boolean;
  externalReservationTempLink: () => boolean;

  // Buttons and links
  readonly actionButtonsOrder: string[];
  readonly isReservationButtonSticky: boolean;
  readonly isOrderOnlineButtonSticky: boolean;
  readonly happyHourLinkForRD: string;
  readonly liveMusicLink: string;
  readonly privateDiningHome: string | undefined;
  readonly productionURL: string | undefined;

  // Settings of the brand
  readonly hideDisabledOrderOnlineCTA: boolean;
  readonly isHappyHourEnabled: boolean;
  readonly isLiveMusicEnabled: boolean;
  readonly showPrivateDining: boolean;
  readonly displayBrandImageInRestDetails: boolean;
  readonly hideAmenityDescription: boolean;
  readonly hideAmenitiesList: string[];
  readonly showExploreRestDetailsCTA: boolean;
}
