import { action, compareStructural, computed, observable, observableRef } from "mobx";
import type { AvailableSlot, ReservationHours } from "vornix/api/types/reservation-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import { hasErrors } from "vornix/core/forms/field-errors";
import { persisted, persistedDay } from "vornix/core/persistence/persisted";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { ReservationSelectedCTA } from "./form-parts";
import { brandMessageFor, formErrors } from "./form-rules";
import { preferredTimes } from "./preferred-times";

export interface FormError {
  errKey: ReservationSelectedCTA;
  errMsg: string;
}

const nothingToCompare = {
  firstName: "",
  lastName: "",
  email: "",
  phoneNumber: "",
  noOfGuests: "",
  reservationTime: "",
  reservationDateinTimestamp: "",
  secondarySubscriptions: "",
  dob: "",
  specialRequestsText: "",
  seatingType: "",
  reservationType: false,
  eclubOption: false,
  secondarySub: false,
  isFirstTime: false,
  isFirstTimeAtLocation: false,
};

/** The form for booking a table or changing a reservation. */
export class ReservationForm {
  // The table

  /** Such as "4". A plus sign, as in "11+", marks a party that is too large to be booked here. */
  @persisted @observable accessor noOfGuests = "2";
  /** Only the day is used, not the time. */
  @persistedDay @observableRef accessor reservationDateinTimestamp = new Date();
  @persisted @observableRef accessor restDetails: RestaurantRecord | null | undefined;
  /** The hours for reservations on the chosen day. */
  @observableRef accessor restTimeSlotsResp: ReservationHours | null | undefined;
  /** The search looks for free times around this one, such as "6:30 PM". */
  @persisted @observable accessor preferredTime: string | undefined = "";
  /** The free times around the preferred one. */
  @observableRef accessor restAvailableSlotsResp: AvailableSlot[] | null | undefined;
  /** The chosen time, such as "18:30:00". */
  @persisted @observable accessor reservationTime = "";
  @observableRef accessor seatingOptions: string[] | undefined;
  @persisted @observable accessor selectedSeatingOption = "";

  // The guest

  @persisted @observable accessor firstName = "";
  @persisted @observable accessor lastName = "";
  @persisted @observable accessor email = "";
  @persisted @observable accessor _phoneNumber = "";
  /** In the format "MM/DD/YYYY". */
  @persisted @observable accessor dob: string | null | undefined;
  @persisted @observable accessor isFirstTime: boolean | undefined = false;
  @persisted @observable accessor isFirstTimeAtLocation: boolean | undefined = false;
  @persisted @observable accessor eclubOption = true;
  @persisted @observable accessor secondarySub = false;
  /** The codes of the sister brands whose clubs the guest has chosen. */
  @persisted @observableRef accessor secondarySubscriptions: string[] = [];

  // The occasion

  @persisted @observable accessor showSpecialRequests = false;
  @persisted @observable accessor specialRequestsText = "";
  /** True for business, false for pleasure, unset until the guest has answered. */
  @persisted @observable accessor reservationTypeIsBusiness: boolean | null | undefined;

  // The form on the screen

  @observable accessor currentSelectedCTA: ReservationSelectedCTA =
    ReservationSelectedCTA.AVAILBALE_SLOTS;
  @observableRef accessor errObj: FormError | null | undefined;
  @observable accessor showTimePicker = false;
  /** The number of the current reservation: the one that is shown, changed or cancelled. */
  @observable accessor confirmationNumber: string | null | undefined = "";
  /** The vertical positions of the form's parts. */
  @observable accessor errorsYPosition: Record<string, number> = {};
  /** The details that `setDetailsClone` copied last. */
  @observableRef accessor detailsClone: Record<keyof ComparedDetails, unknown> = nothingToCompare;

  get phoneNumber() {
    return this._phoneNumber;
  }
  @actionWrite set phoneNumber(typed: string) {
    this._phoneNumber = normalizePhoneNumber(typed, this._phoneNumber);
  }

  @action setErrorsYPosition(field: string, position: number) {
    this.errorsYPosition[field] = position;
  }

  // Preferred times and validation

  @computed get availableSlots() {
    return preferredTimes(this.restTimeSlotsResp);
  }

  @computed get errors() {
    return formErrors(this);
  }
  @computed get isValid() {
    return !hasErrors(this.errors);
  }
  getErrorMessagesFromAPI = brandMessageFor;

  get isTableChosen() {
    const { reservationDateinTimestamp, noOfGuests, reservationTime } = this;
    return Boolean(reservationDateinTimestamp && noOfGuests && reservationTime);
  }
  get isModelValid() {
    const { isTableChosen, firstName, lastName, email, phoneNumber } = this;
    return Boolean(isTableChosen && firstName && lastName && email && phoneNumber);
  }

  /** True for a size such as "11+", which can't be booked here. */
  get isPartyTooLarge() {
    return this.noOfGuests.includes("+");
  }
  get disableReservation() {
    return this.currentSelectedCTA === ReservationSelectedCTA.MAX_GUESTS || this.isPartyTooLarge;
  }

  // Detecting changes

  @action setDetailsClone() {
    this.detailsClone = comparedDetails(this);
  }

  /**
   * True if the compared details are the same as in `detailsClone`. Confirming a date counts as a
   * change, even if it is the same day.
   */
  @computed get updateCTADisabled() {
    const details = comparedDetails(this);
    return (
      details.reservationDateinTimestamp === this.detailsClone.reservationDateinTimestamp &&
      compareStructural(details, this.detailsClone)
    );
  }

  // Reset

  /** Clears the free times, the chosen one and its seating. */
  @action forgetTime() {
    this.restAvailableSlotsResp = [];
    this.reservationTime = "";
    this.seatingOptions = [];
    this.selectedSeatingOption = "";
  }

  @action reset() {
    this.noOfGuests = "";
    this.reservationDateinTimestamp = new Date();
    this.restTimeSlotsResp = undefined;
    this.preferredTime = "";
    this.restAvailableSlotsResp = undefined;
    this.reservationTime = "";
    this.selectedSeatingOption = "";

    this.firstName = "";
    this.lastName = "";
    this.email = "";
    this._phoneNumber = "";
    this.dob = undefined;
    this.isFirstTime = false;
    this.isFirstTimeAtLocation = false;
    this.eclubOption = false;
    this.secondarySub = false;

    this.showSpecialRequests = false;
    this.specialRequestsText = "";
    this.reservationTypeIsBusiness = undefined;

    this.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
    this.errObj = undefined;
    this.showTimePicker = false;
    this.confirmationNumber = "";
    this.errorsYPosition = {};
  }
}

/** The values that are compared to find out whether a reservation has been changed. */
const comparedDetails = (form: ReservationForm) => ({
  firstName: form.firstName,
  lastName: form.lastName,
  email: form.email,
  phoneNumber: form.phoneNumber,
  noOfGuests: form.noOfGuests,
  reservationTime: form.reservationTime,
  reservationDateinTimestamp: form.reservationDateinTimestamp,
  secondarySubscriptions: [...form.secondarySubscriptions],
  dob: form.dob,
  // The requests are sent only while their switch is on.
  specialRequestsText: form.showSpecialRequests ? form.specialRequestsText : "",
  seatingType: form.selectedSeatingOption,
  reservationType: form.reservationTypeIsBusiness,
  eclubOption: form.eclubOption,
  secondarySub: form.secondarySub,
  isFirstTime: form.isFirstTime,
  isFirstTimeAtLocation: form.isFirstTimeAtLocation,
});
type ComparedDetails = ReturnType<typeof comparedDetails>;
