import type { AppAttributes } from "vornix/api/types/app-attributes";
import type {
  AvailableSlot,
  Reservation,
  ReservationHours,
} from "vornix/api/types/reservation-types";
import type { PhoneDetail, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { ReservationSelectedCTA } from "./form-parts";
import type { FormError } from "./reservation-form";

/** Members that the group's own pages use. */
export interface ReservationModelInterface {
  // The table
  noOfGuests: string;
  reservationDateinTimestamp: Date;
  restDetails: RestaurantRecord | null | undefined;
  restTimeSlotsResp: ReservationHours | null | undefined;
  preferredTime: string | undefined;
  restAvailableSlotsResp: AvailableSlot[] | null | undefined;
  reservationTime: string;
  seatingOptions: string[] | undefined;
  selectedSeatingOption: string;

  // The guest
  firstName: string;
  lastName: string;
  email: string;
  dob: string | null | undefined;
  isFirstTime: boolean | undefined;
  isFirstTimeAtLocation: boolean | undefined;
  eclubOption: boolean;
  secondarySub: boolean;
  secondarySubscriptions: string[];

  // The occasion
  showSpecialRequests: boolean;
  specialRequestsText: string;
  reservationTypeIsBusiness: boolean | null | undefined;

  // The form on the screen
  currentSelectedCTA: ReservationSelectedCTA;
  errObj: FormError | null | undefined;
  showTimePicker: boolean;
  confirmationNumber: string | null | undefined;
  errorsYPosition: Record<string, number>;
  readonly detailsClone: object;
  phoneNumber: string;
  setErrorsYPosition: (field: string, position: number) => void;

  // Preferred times and validation
  readonly availableSlots: string[];
  readonly errors: Partial<
    Record<
      "firstName" | "lastName" | "reservationTime" | "email" | "phoneNumber" | "noOfGuests",
      string
    >
  >;
  readonly isValid: boolean;
  getErrorMessagesFromAPI: (field: string) => string | undefined;
  readonly isModelValid: boolean;
  readonly disableReservation: boolean;

  // Detecting changes
  setDetailsClone: () => void;
  readonly updateCTADisabled: boolean;

  // Reset and settings
  reset: () => void;

  setAttributes: (attributes: AppAttributes | null | undefined) => void;

  // Brand rules
  readonly showReservationsTopTabs: boolean;
  readonly showReservationsAsPrimaryButton: boolean;
  readonly showDefaultSeatingOptionsMessage: boolean;
  readonly showPDFMenu: boolean;
  readonly reservationListTopBanner: boolean;
  readonly secondarySignupSources: { clubName: string; imageName: string | undefined }[];

  // Restaurants to choose from
  locationsList: RestaurantRecord[];
  selectedLocationState: string;
  isChangeLocationModalOpen: boolean;
  isLocationsListLoading: boolean;
  readonly allReservationsStates: string[];
  readonly sortedReservationLocations: { state: string; restaurants: RestaurantRecord[] }[];

  // The chosen restaurant
  pdfMenuUrl: string | null | undefined;
  getRestContactInfo: () => string;
  getRestaurantPhoneNumberByTypeModel: (
    phones: PhoneDetail[] | null | undefined,
    type: string,
  ) => PhoneDetail | undefined;

  // Free times
  isRestAvailableSlotsLoading: boolean;
  restAvailableSlotsError: string | undefined;
  readonly showAdditionalSeatingMsg: boolean;
  readonly isSeatingTypeOnlyStandard: boolean;

  // The guest's reservations
  activeReservations: Reservation[] | undefined;
  pastReservations: Reservation[] | undefined;
  updatevalues: (reservation: Reservation) => void;

  // Booking, cancelling and looking up
  isReservationLoading: boolean;
  notificationID: string;
  showReservationCancelSuccessModal: { showModal: boolean; redirect: boolean; reload: boolean };
  reviewReservationsEmail: string;
  lookupReservationErrorResp: string;

  // Screen state
  activeTabIndex: number;
  tabReserveTable: boolean;
  seatinOptionFromUrl: string;
  readonly reservationContainerRefs: Record<string, unknown>;
}
