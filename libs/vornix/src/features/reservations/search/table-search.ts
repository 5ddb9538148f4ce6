import { runInAction } from "mobx";
import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { AvailableSlot } from "vornix/api/types/reservation-types";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { isBothTimeEqual } from "vornix/foundation/clock-times";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { bookedDay } from "../booking/table-times";
import { ReservationSelectedCTA } from "../form/form-parts";
import { likelyTime } from "../form/preferred-times";
import type { Reservation } from "../reservation";

/**
 * Searches for free tables in two steps. First it loads the day's hours for reservations, then the
 * free times near the preferred one. Outdated responses are ignored.
 */
export class TableSearch {
  private readonly days = new LatestRequest();
  private readonly searches = new LatestRequest();
  /** True if the day's hours failed to load. */
  private hasDayFailed = false;
  /**
   * True if the day's hours still have to be loaded, because the party size was missing or too
   * large.
   */
  private isDayPostponed = false;

  constructor(private readonly store: Reservation) {}

  private get model() {
    return this.store.reservationModel;
  }

  /** Loads the day's hours, then the free times. */
  async search() {
    this.model.isRestAvailableSlotsLoading = true;
    if (await this.loadDay()) await this.findTimes();
  }

  /** Moves the date of a new reservation forward if it is in the past. */
  async selectTodayIfPast() {
    const { model, store } = this;
    const isOver = moment(model.reservationDateinTimestamp).isBefore(moment(), "day");
    if (!isOver || store.isEditReservation) return;
    store.restaurants.skipClosedDays(model.restDetails?.closedDays);
    await this.search();
  }

  /** Clears the times. A later search loads the new day's hours. */
  postponeDay() {
    this.drop();
    this.forgetTimes();
    this.isDayPostponed = true;
  }

  /** Ignores the pending responses. */
  drop() {
    this.days.start();
    this.searches.start();
    this.isDayPostponed = false;
    this.end();
  }

  /**
   * Loads the day's hours, and returns true on success. With `choosesTime`, it also selects a
   * preferred time.
   */
  async loadDay(choosesTime = true): Promise<boolean> {
    const { model } = this;
    const isNewest = this.days.start();
    this.searches.start();
    this.hasDayFailed = false;
    this.isDayPostponed = false;
    this.forgetTimes(choosesTime);
    if (!this.store.restaurantNumber) return this.end();
    const [failure, hours] = await handle(
      ApiServices.Reservation.getRestaurantTimeslots({
        restaurantNum: this.store.restaurantNumber,
        requestDate: bookedDay(model),
      }),
    );
    if (!isNewest()) return false;
    runInAction(() => {
      model.restTimeSlotsResp = hours ?? null;
      if (choosesTime || failure) model.preferredTime = likelyTime(model.availableSlots);
      if (!failure) return;
      this.hasDayFailed = true;
      this.forgetTimes(choosesTime);
      this.end(this.store.explain(failure, "Unable to find time slots for this location."));
    });
    return !failure;
  }

  /**
   * Loads the free times, and returns true if there are any. With `isFresh`, also selects the
   * preferred time if it is free. Without `isFresh`, keeps the chosen time.
   */
  async findTimes(isFresh = true): Promise<boolean> {
    const { model, store } = this;
    if (this.isDayPostponed && !model.isPartyTooLarge) {
      model.isRestAvailableSlotsLoading = true;
      if (!(await this.loadDay(isFresh))) return false;
    }
    const isNewest = this.searches.start();
    if (model.isPartyTooLarge || !store.restaurantNumber) return this.end();
    if (isFresh) this.forgetTimes();
    if (this.hasDayFailed) return this.end();
    if (isFresh) model.restAvailableSlotsError = "";
    if (!model.noOfGuests || !model.availableSlots.length) return this.end(this.nothingFree());

    model.isRestAvailableSlotsLoading = true;
    const { preferredTime = "" } = model;
    const [failure, slots] = await handle(
      ApiServices.Reservation.getRestaurantAvailableslots({
        reservationDate: bookedDay(model),
        reservationTime: preferredTime,
        restaurantNum: store.restaurantNumber,
        partySize: model.noOfGuests,
      }),
    );
    if (!isNewest()) return false;
    if (model.isPartyTooLarge) return this.end();
    if (failure) {
      store.dispatchReservationTimeNotAvailableEvent(preferredTime);
      const reason = "Unable to find available slots for this location.";
      return this.end(store.explain(failure, reason));
    }
    if (!slots?.length) return this.end(this.nothingFree());
    runInAction(() => this.offer(slots, isFresh));
    return true;
  }

  private offer(slots: AvailableSlot[], isFresh: boolean) {
    const { model, store } = this;
    model.restAvailableSlotsResp = slots;
    model.restAvailableSlotsError = "";
    model.errObj = null;
    // In the app, the guest may have opened the calendar or the party sizes meanwhile.
    if (!store.isApp || model.currentSelectedCTA === ReservationSelectedCTA.MAX_GUESTS) {
      model.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
    }
    if (isFresh) {
      const wanted = slots.filter(({ time }) => isBothTimeEqual(time, model.preferredTime));
      if (wanted.length === 1) {
        const [{ time, seatingTypes }] = wanted;
        model.reservationTime = time;
        model.seatingOptions = seatingTypes;
        model.selectedSeatingOption = store.getSeatingOptionForDefault(seatingTypes);
      }
    } else {
      const kept = slots.find(({ time }) => time === model.reservationTime);
      model.seatingOptions = kept?.seatingTypes ?? [];
    }
    this.end();
  }

  /**
   * Clears the free times and, by default, the chosen time. To keep the chosen time, it sets the
   * list to null: with an empty list, `resetReservationTime` would clear that time.
   */
  private forgetTimes(withChoice = true) {
    if (withChoice) this.model.forgetTime();
    else this.model.restAvailableSlotsResp = null;
  }

  private end(reason?: string) {
    if (reason) this.model.restAvailableSlotsError = reason;
    this.model.isRestAvailableSlotsLoading = false;
    return false;
  }

  private nothingFree() {
    const { restDetails } = this.model;
    const primary = phoneOfType(restDetails?.contactDetail?.phoneDetail, "Primary");
    const phone = primary?.phoneNumber ?? this.model.getRestContactInfo();
    return t(
      "reservation_text_no.available.timeslots",
      `We're sorry, but there is no reservation time available for your selected date and number of guests. For further assistance, please contact the restaurant directly at ${phone}.`,
      [phone],
    );
  }
}
