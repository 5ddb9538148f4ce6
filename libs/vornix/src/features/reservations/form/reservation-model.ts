import { action, computed, observable, observableRef } from "mobx";
import moment from "moment";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Reservation } from "vornix/api/types/reservation-types";
import type { PhoneDetail, RestaurantRecord } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { BrandRules } from "vornix/foundation/brand-rules";
import { byText } from "vornix/foundation/lists";
import { formatPhoneNumber, numberToCall } from "vornix/foundation/phone";
import { offeredClubs } from "./offered-clubs";
import { ReservationForm } from "./reservation-form";
import type { ReservationModelInterface } from "./reservation-model-interface";
import { isOrdinary } from "./seating";

export const noDialog = { showModal: false, redirect: false, reload: false };

const stateOf = ({ contactDetail }: RestaurantRecord) => contactDetail?.address?.stateName ?? "";

/** The data of the reservation screens. The reservation store owns it. */
export class ReservationModel extends ReservationForm implements ReservationModelInterface {
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  /** Also resets the preferred time to the default in the settings. */
  @action setAttributes(attributes: AppAttributes | null | undefined) {
    this._appAttributes = attributes;
    this.preferredTime = attributes?.reservationDefaultTime;
  }

  // Brand rules

  get showReservationsTopTabs() {
    return Boolean(this.brandRules.showReservationsTopTabs());
  }
  get showReservationsAsPrimaryButton() {
    return Boolean(this.brandRules.showReservationsAsPrimaryButton());
  }
  get showDefaultSeatingOptionsMessage() {
    return Boolean(this.brandRules.showDefaultSeatingOptionsMessage());
  }
  get showPDFMenu() {
    return Boolean(this.brandRules.showPDFMenu());
  }
  get reservationListTopBanner() {
    return Boolean(this.brandRules.reservationListTopBanner());
  }
  @computed get secondarySignupSources() {
    return offeredClubs(this._appAttributes?.configs?.["orderconf-secondary-signup"]);
  }

  @computed private get brandRules() {
    return new BrandRules(this._appAttributes?.currentConceptCode);
  }

  // Restaurants to choose from

  @observableRef accessor locationsList: RestaurantRecord[] = [];
  /** "all", or the state whose restaurants the picker lists. */
  @observable accessor selectedLocationState = "all";
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor isLocationsListLoading = false;

  /**
   * The states of the listed restaurants, sorted. The empty string, for restaurants without a
   * state, is last.
   */
  @computed get allReservationsStates(): string[] {
    const states = new Set(this.locationsList.map(stateOf));
    return [...states].sort(byText((state) => state || "\uffff"));
  }

  @computed get sortedReservationLocations() {
    const selected = this.selectedLocationState;
    const states = selected === "all" ? this.allReservationsStates : [selected];
    return states.map((state) => ({
      state,
      restaurants: this.locationsList.filter(
        (restaurant) => stateOf(restaurant).toLowerCase() === state.toLowerCase(),
      ),
    }));
  }

  // The chosen restaurant

  @observable accessor pdfMenuUrl: string | null | undefined = "";

  /** Returns the restaurant's formatted phone number. */
  getRestContactInfo(): string {
    return numberToCall(this.restDetails?.contactDetail?.phoneDetail);
  }

  getRestaurantPhoneNumberByTypeModel = (phones: PhoneDetail[] | null | undefined, type: string) =>
    phoneOfType(phones, type) ?? undefined;

  // Free times

  @observable accessor isRestAvailableSlotsLoading = false;
  /** Explains why there are no free times. */
  @observable accessor restAvailableSlotsError: string | undefined;

  @computed get showAdditionalSeatingMsg() {
    return Boolean(
      this.restAvailableSlotsResp?.some(({ seatingTypes }) => !isOrdinary(seatingTypes)),
    );
  }
  @computed get isSeatingTypeOnlyStandard() {
    return Boolean(
      this.restAvailableSlotsResp?.some(
        ({ seatingTypes }) => seatingTypes?.length === 1 && seatingTypes[0] === "STANDARD",
      ),
    );
  }

  // The guest's reservations

  @observableRef accessor _activeReservations: Reservation[] | undefined;
  @observableRef accessor _pastReservations: Reservation[] | undefined;

  /** Reversed like `pastReservations`, because the service lists the latest one last. */
  get activeReservations() {
    return this._activeReservations?.toReversed();
  }
  @actionWrite set activeReservations(reservations: Reservation[] | undefined) {
    this._activeReservations = reservations;
  }
  get pastReservations() {
    return this._pastReservations?.toReversed();
  }
  @actionWrite set pastReservations(reservations: Reservation[] | undefined) {
    this._pastReservations = reservations;
  }

  /** The number of a reservation whose details haven't loaded into the form yet. */
  @observable accessor awaitedNumber: string | undefined;

  get isAwaited() {
    return this.awaitedNumber !== undefined && this.awaitedNumber === this.confirmationNumber;
  }

  /** Returns true if this is the current reservation, unless its details haven't loaded yet. */
  holds(number: string | null | undefined) {
    return Boolean(number) && number === this.confirmationNumber && !this.isAwaited;
  }

  /** Makes this the current reservation, even if its details haven't loaded yet. */
  @action turnTo(number: string) {
    if (!this.holds(number)) this.awaitedNumber = number;
    this.confirmationNumber = number;
  }

  /** Fills the form from a reservation, to show or to change it. */
  @action updatevalues(reservation: Reservation) {
    const { details } = reservation;
    // These parts may be missing or null.
    const userDetail = reservation.userDetail ?? {};
    const eventInfo = reservation.eventInfo ?? {};
    this.restAvailableSlotsError = "";
    this.seatingOptions = [];
    this.restDetails = reservation.restaurantDetail;
    this.reservationDateinTimestamp = moment(details.date, "YYYY-MM-DD").toDate();
    this.noOfGuests = String(details.partySize);
    this.reservationTime = moment.utc(details.time, "hh:mm A").format("HH:mm:ss");
    this.preferredTime = details.time;
    this.selectedSeatingOption = reservation.seatingType ?? "";
    this.firstName = userDetail.firstName ?? "";
    this.lastName = userDetail.lastName ?? "";
    this._phoneNumber = formatPhoneNumber(userDetail.phone) ?? "";
    this.email = userDetail.email ?? "";
    this.confirmationNumber = reservation.confirmationNumber;
    this.awaitedNumber = undefined;
    this.specialRequestsText = eventInfo.specialRequests ?? "";
    if (this.specialRequestsText) this.showSpecialRequests = true;
    this.isFirstTime = eventInfo.isFirstTime;
    this.isFirstTimeAtLocation = eventInfo.isFirstTimeAtLocation;
    this.reservationTypeIsBusiness = eventInfo.isBusiness;
  }

  // Booking, cancelling and looking up

  @observable accessor isReservationLoading = false;
  /** The id of the phone's reminder that was scheduled last. */
  @observable accessor notificationID = "";
  /** Whether `CancelledDialog` is open, and what happens when the guest closes it. */
  @observableRef accessor showReservationCancelSuccessModal = noDialog;
  /** The address to which the guest's reservations are mailed. */
  @observable accessor reviewReservationsEmail = "";
  @observable accessor lookupReservationErrorResp = "";

  // Screen state

  /** 0 for the form, 1 for the guest's reservations. */
  @observable accessor activeTabIndex = 0;
  /** True if the web page shows the form, false if it shows the guest's reservations. */
  @observable accessor tabReserveTable = true;
  /** The seating option from the web page's URL. */
  @observable accessor seatinOptionFromUrl = "";
  /** The form's sections, by their names in `ReservationBoxRefs`. */
  readonly reservationContainerRefs: Record<string, unknown> = {};
}
