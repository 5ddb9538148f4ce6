import type { PlaceSuggestions } from "vornix/api/services/location-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PhoneDetail, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { DateValue } from "vornix/foundation/dates";
import type { ScrollTarget } from "./booking/first-problem";
import type { Reminder } from "./booking/reminders";
import type { ReservationModel } from "./form/reservation-model";
import type { RestaurantChoice } from "./search/restaurant-choice";

/** Members that the group's own pages use. */
export interface ReservationInterface {
  readonly reservationModel: ReservationModel;
  readonly analyticsModel: AnalyticsModel;
  isEditReservation: boolean;
  isReservationFormDirty: boolean;
  getAnalyticsPayload: () => object;
  readonly restaurantNumber: string;

  // Events of the form
  dispatchReservationStartEvent: () => void;
  dispatchReservationFormStartEvent: () => void;
  dispatchReservationChangeLocationEvent: () => void;
  dispatchReservationTimeNotAvailableEvent: (reservationTime: string | undefined) => void;
  reservationTimeNotAvailableEvent: () => void;

  // Events of a reservation
  dispatchReservationFormSubmitEvent: () => void;
  dispatchReservationSubmitEvent: () => void;
  dispatchReservationCompleteEvent: () => void;
  dispatchReservationConfirmationEvent: () => void;
  dispatchEditReservationConfirmationEvent: () => void;
  dispatchReservationCancelEvent: (reservationConfirmationNumber?: string) => void;

  // The form's state and data
  isReserveClicked: number;
  isEmailEditLink: boolean;
  readonly restaurants: RestaurantChoice;
  readonly appAttributes: AppAttributes | undefined;
  readonly _appAttributes: AppAttributes | null;
  readonly _sessionDetails: SessionDetails | null;
  _processUserProfile: (isLoggedIn?: boolean, profile?: UserProfile | null) => void;

  // Navigation
  navigateToReservations: (params?: { name: string; value: unknown }[]) => void;
  isBottomTabsContainReservations: () => boolean;
  handleBackToMyReservations: () => void;

  // The restaurant
  getAllReservationRestaurants: (number?: string | number | null) => Promise<void>;
  prepareReservationLocation: (
    restaurants: RestaurantRecord[],
    number?: string | number | null,
  ) => Promise<void>;
  selectLocation: (restaurant: RestaurantRecord) => Promise<void>;
  setStateBasedOnUserCoords: () => Promise<void>;
  getStateBasedOnCoords: (
    latitude: number,
    longitude: number,
  ) => Promise<never[] | PlaceSuggestions>;
  restNumFromSession: () => string | number | undefined;
  getRestaurantFromNumber: (
    restaurants: RestaurantRecord[],
    number: string | number | null | undefined,
  ) => RestaurantRecord | null;
  getRestaurantPhoneNumberByType: (
    phones: PhoneDetail[] | null | undefined,
    type: string,
  ) => PhoneDetail | null;

  // The day, the party and the time
  advanceDateIfRequired: (closedDays?: string[]) => void;
  getRestaurantTimeslots: (choosesTime?: boolean) => Promise<boolean>;
  getRestaurantAvailableSlots: (isFresh?: boolean) => Promise<boolean>;
  validateDefaultValues: () => void;
  handleDateChange: (date: DateValue) => Promise<void>;
  getSeatingOptionForDefault: (seatingTypes?: string[]) => string;
  resetReservationTime: () => void;

  // Booking, changing and cancelling
  readonly isReservationCtaDisabled: boolean;
  handleReservation: () => Promise<ScrollTarget | undefined>;
  createReservation: () => Promise<boolean>;
  updateReservation: () => Promise<boolean>;
  handleReservationsAppNotification: (reminder?: Reminder) => Promise<void>;
  cancelReservation: (redirect?: boolean, reload?: boolean) => Promise<boolean>;
  handleReservationCancellationSuccessConfirm: () => Promise<void>;

  // Looking up reservations
  getReservations: (byNumber?: boolean) => Promise<boolean>;
  sendNotification: () => Promise<boolean | undefined>;
  handleEditReservationLink: (link: { confirmationNumber: string }) => Promise<void>;
  handleReservationConfirmationUsingParams: (link: { confirmationNumber: string }) => Promise<void>;
}
