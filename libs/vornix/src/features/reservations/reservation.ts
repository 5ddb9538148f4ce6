import { compareStructural, computed, observable, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { PhoneDetail, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { UserProfile } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { PDFMenuLink } from "vornix/features/waitlist/pdf-menu-link";
import { BrandRules } from "vornix/foundation/brand-rules";
import type { DateValue } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { oneAtATimeForEach } from "vornix/foundation/guards/one-at-a-time-for-each";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { cancelReservation, closeCancelledDialog } from "./booking/cancel";
import { Reminders, reminderOf } from "./booking/reminders";
import { createReservation, reserve, updateReservation } from "./booking/reserve";
import { ReservationSelectedCTA } from "./form/form-parts";
import { editReservation, lookUp, mailReservations, showReservation } from "./look-up";
import { ReservationEvents } from "./reservation-events";
import type { ReservationInterface } from "./reservation-interface";
import { RestaurantChoice } from "./search/restaurant-choice";
import { TableSearch } from "./search/table-search";

declare module "vornix/core/page-stores" {
  interface PageStores {
    reservation: Reservation;
  }
}

type RestaurantNumber = string | number | null | undefined;

/** The store of table reservations. The screens read and fill its model. */
export class Reservation extends ReservationEvents implements Store, ReservationInterface {
  /**
   * Increased by each attempt to send the form. While this is positive, the free times and
   * the contact data show their errors.
   */
  @observable accessor isReserveClicked = 0;
  /** True if the web page was opened with the URL parameter "email". */
  @observable accessor isEmailEditLink = false;
  /** When a reservation was booked or changed last. */
  @observable accessor bookedAt = 0;
  // The screens share one model. With these two numbers, a screen can load its own reservation
  // again.
  /** The number of the reservation that was booked or changed last. */
  @observable accessor bookedNumber: string | null | undefined;
  /** The number of the reservation that was last opened for a change. */
  changedNumber: string | null | undefined;

  readonly restaurants = new RestaurantChoice(this);
  readonly tables = new TableSearch(this);
  readonly reminders = new Reminders(this);
  readonly lookUps = new LatestRequest();
  private readonly pdfMenu = new PDFMenuLink(this.reservationModel);

  // Life cycle and reactions

  setupReactions() {
    const { reservationModel: model, rootStore } = this;
    const { common, user } = rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => model.setAttributes(attributes),
      ),
      // A reservation that is shown or changed keeps its contact data. When an unchanged profile loads
      // again, the structural comparison keeps what the guest has typed.
      reaction(
        () => [user.isLoggedIn, user.userProfile],
        () => this.isEditReservation || model.confirmationNumber || this._processUserProfile(),
        { equals: compareStructural },
      ),
      // Restores the signed-in guest's contact data when the form no longer holds a reservation.
      reaction(
        () => Boolean(model.confirmationNumber),
        (isShown) => isShown || this._processUserProfile(),
      ),
      reaction(
        () => model.restDetails,
        (restaurant) => {
          this.dispatchReservationChangeLocationEvent();
          this.analyticsModel.setRestaurantDetailData(restaurant);
        },
      ),
      reaction(
        () => [this.restaurantNumber, model.confirmationNumber, model.showPDFMenu],
        () => this.findPDFMenu(),
        { equals: compareStructural },
      ),
    ]);
  }

  async init() {
    this.reservationModel.setAttributes(this.appAttributes);
    this._processUserProfile();
    this.isReservationFormDirty = false;
  }

  async refresh() {}
  async reset() {}

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }
  get appAttributes() {
    return this.rootStore.common.appAttributes;
  }
  get _appAttributes() {
    return this.appAttributes ?? null;
  }
  get _sessionDetails() {
    return this.rootStore.user.sessionDetails ?? null;
  }

  /** Fills in the contact data of a signed-in guest. Other guests keep what they have typed. */
  _processUserProfile(
    isLoggedIn = this.rootStore.user.isLoggedIn,
    profile: UserProfile | null = this.rootStore.user.userProfile,
  ) {
    if (!isLoggedIn || !profile) return;
    const { reservationModel: model } = this;
    runInAction(() => {
      model.firstName = profile.firstName ?? "";
      model.lastName = profile.lastName ?? "";
      model._phoneNumber = formatPhoneNumber(profile.defaultPhone?.phoneNumber) ?? "";
      model.email = profile.login ?? "";
    });
  }

  private findPDFMenu() {
    const { restaurantNumber, reservationModel: model } = this;
    if (!restaurantNumber || !model.confirmationNumber || !model.showPDFMenu) return;
    this.pdfMenu.forget();
    inBackground(this.pdfMenu.find(restaurantNumber));
  }

  // Navigation

  navigateToReservations = (params: { name: string; value: unknown }[] = []) => {
    const place = this.isBottomTabsContainReservations() ? "InBottomTab" : "AsAScreen";
    this.rootStore.platformUtil.navigateToRoute(`/ReservationsWithTopTabs${place}`, params);
  };

  isBottomTabsContainReservations() {
    const rules = new BrandRules(this.appAttributes?.currentConceptCode);
    return Boolean(rules.bottomTabsContainReservations());
  }

  handleBackToMyReservations() {
    const { reservationModel: model } = this;
    this.isEditReservation = false;
    model.reset();
    this.validateDefaultValues();
    this._processUserProfile();
    model.tabReserveTable = false;
    if (this.isApp) this.navigateToReservations([{ name: "tabIndex", value: 1 }]);
    else this.rootStore.platformUtil.navigateToRoute("/reservations?tab=my-reservations");
  }

  /**
   * Shows an error. Its button opens the given route, if any, in the app, and the reservations page
   * on the web.
   */
  showAndLeave(reason: string, route?: string) {
    const { appMessages, platformUtil } = this.rootStore;
    const leave = () => {
      if (!this.isApp) return platformUtil.goToURL("/reservations");
      if (!route) return;
      this.isEditReservation = false;
      platformUtil.navigateToRoute(route);
    };
    const options = { undismissible: true, okBtnText: "OK", okBtnOnClick: leave };
    appMessages.showError("", reason, null, options);
  }

  /** Shows a dialog and returns true if it is unknown whether a request took effect. */
  showIfOutcomeUnknown(failure: unknown) {
    const isUnknown = Boolean(showIfOutcomeUnknown(this.rootStore.appMessages, failure));
    if (isUnknown) this.reloadReservations();
    return isUnknown;
  }

  // The restaurant

  getAllReservationRestaurants = (number?: RestaurantNumber) => this.restaurants.load(number);
  prepareReservationLocation = (restaurants: RestaurantRecord[], number?: RestaurantNumber) =>
    this.restaurants.prepare(restaurants, number);
  selectLocation = (restaurant: RestaurantRecord) => this.restaurants.select(restaurant);
  setStateBasedOnUserCoords = () => this.restaurants.listStateOfGuest();
  getStateBasedOnCoords = (latitude: number, longitude: number) =>
    ApiServices.Location.getMapboxPlaceSuggestionsUsingText("", `${longitude},${latitude}`);

  restNumFromSession() {
    return this.rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  }

  getRestaurantFromNumber(restaurants: RestaurantRecord[], number: RestaurantNumber) {
    const wanted = String(number ?? "");
    return restaurants.find(({ restaurantNumber }) => String(restaurantNumber) === wanted) ?? null;
  }

  getRestaurantPhoneNumberByType = (phones: PhoneDetail[] | null | undefined, type: string) =>
    phoneOfType(phones, type);

  // The day, the party and the time

  advanceDateIfRequired = (closedDays?: string[]) => this.restaurants.skipClosedDays(closedDays);
  getRestaurantTimeslots = (choosesTime = true) => this.tables.loadDay(choosesTime);
  getRestaurantAvailableSlots = (isFresh = true) => this.tables.findTimes(isFresh);

  validateDefaultValues() {
    this.reservationModel.noOfGuests = "2";
    // The note for large parties would keep the form disabled.
    this.reservationModel.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
  }

  async handleDateChange(date: DateValue) {
    const { reservationModel: model } = this;
    model.reservationDateinTimestamp = new Date(date.valueOf());
    if (!this.isApp && model.currentSelectedCTA === ReservationSelectedCTA.DATE) {
      model.isRestAvailableSlotsLoading = true;
      return;
    }
    if (model.noOfGuests && !model.isPartyTooLarge) {
      model.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
      await this.tables.search();
      return;
    }
    this.tables.postponeDay();
    if (model.isPartyTooLarge) model.currentSelectedCTA = ReservationSelectedCTA.MAX_GUESTS;
    else {
      const errKey = ReservationSelectedCTA.GUESTS;
      model.currentSelectedCTA = errKey;
      model.errObj = { errKey, errMsg: "Select number of guests" };
    }
  }

  /** Returns the seating option to preselect for a time. Empty if the guest has to choose. */
  getSeatingOptionForDefault(seatingTypes: string[] = []) {
    const fromLink = this.reservationModel.seatinOptionFromUrl?.toUpperCase();
    if (fromLink && seatingTypes.includes(fromLink)) return fromLink;
    const hasOrdinary = ["DEFAULT", "STANDARD"].some((type) => seatingTypes.includes(type));
    return hasOrdinary ? seatingTypes[0] : "";
  }

  /** Clears the chosen time if the loaded free times don't include it. */
  resetReservationTime() {
    const { reservationModel: model } = this;
    const { reservationTime, restAvailableSlotsResp: slots } = model;
    if (slots && !slots.some(({ time }) => time === reservationTime)) model.reservationTime = "";
  }

  // Booking, changing and cancelling

  @computed get isReservationCtaDisabled() {
    const { disableReservation, isAwaited, restAvailableSlotsError, updateCTADisabled } =
      this.reservationModel;
    const hasNothingToSend = isAwaited || updateCTADisabled || Boolean(restAvailableSlotsError);
    return disableReservation || (this.isEditReservation && hasNothingToSend);
  }

  handleReservation = oneAtATime(() => reserve(this));
  createReservation = () => createReservation(this);
  updateReservation = () => updateReservation(this);
  handleReservationsAppNotification = (reminder = reminderOf(this)) =>
    this.reminders.schedule(reminder, this.reservationModel.confirmationNumber ?? "");

  cancelReservation = oneAtATimeForEach(
    (redirect?: boolean, reload?: boolean) =>
      cancelReservation(this, redirect ?? true, reload ?? false),
    () => this.reservationModel.confirmationNumber,
  );
  handleReservationCancellationSuccessConfirm = () => closeCancelledDialog(this);

  // Looking up reservations

  getReservations = async (byNumber = true) => Boolean(await lookUp(this, byNumber));
  sendNotification = oneAtATime(() => mailReservations(this));
  handleEditReservationLink = (link: { confirmationNumber: string }) => editReservation(this, link);
  handleReservationConfirmationUsingParams = (link: { confirmationNumber: string }) =>
    showReservation(this, link);

  /** Reloads a signed-in guest's reservations. Shows no error if that fails. */
  reloadReservations() {
    if (this.rootStore.user.isLoggedIn) inBackground(lookUp(this, false, true));
  }
}
