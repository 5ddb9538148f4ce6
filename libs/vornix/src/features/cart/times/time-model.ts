import { action, computed, observable, observableRef } from "mobx";
import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CapacitySlot } from "vornix/api/types/times-types";
import {
  type SessionDetails,
  ERecentTimeSelectionFromAPI as sources,
} from "vornix/api/types/user-types";
import type { Messages } from "vornix/core/messages/messages";
import type { DateValue } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { timeOnDay } from "vornix/foundation/time-on-day";
import { daysBetween } from "./calendar-days";
import type { SetPickupTimeResponse } from "./current-order";
import type { CapacitySlotsResponse } from "./offered-times";
import { OrderTimes } from "./order-times";
import { handleRefusal } from "./refused-order";
import { soonestTimeLabel, soonestTimeText } from "./time-labels";
import type { TimeModelInterface } from "./time-model-interface";
import {
  holds,
  kitchenSlots,
  overlap,
  slotsIn,
  slotsWithin,
  type TimeSlot,
  without,
} from "./time-slots";
import { safeWindows, type TimeWindow } from "./time-windows";

type TimeSource = keyof typeof sources;

/** A React ref to a picker of a web page. */
export interface ElementHandle {
  current: unknown;
}

/**
 * `OrderTimes` with the sheet for choosing a time, and with the names by which the group's own pages
 * know its parts.
 */
export class TimeModel extends OrderTimes implements TimeModelInterface {
  // The sheet

  @observable accessor isTimeModalShown = false;
  /**
   * Set if the order's time is full. Closing the sheet doesn't reset it, only the checkout's
   * `cancelCapacityError()` and `reset()` do.
   */
  @observable accessor isCapacityError = false;
  @observable accessor isTOGODeliveryCapacityError = false;
  @observable accessor errorMessage: string | null | undefined;

  /** Opening the sheet selects the order's own time, unless that is full. */
  @action setTimeModalShown(isShown: boolean) {
    this.isTimeModalShown = isShown;
    if (!isShown || this.isCapacityError) return;
    this.choice.drop();
    this.errorMessage = null;
  }
  setIsTOGODeliveryCapacityError(isFull: boolean) {
    this.isTOGODeliveryCapacityError = isFull;
  }
  /** Discards the guest's choice, and enables today again in calendars. */
  @action resetTimeModel() {
    this.choice.drop();
    this.isTOGODeliveryCapacityError = false;
    this.offer.isTodayPossible = true;
  }

  get isValid() {
    return Boolean(this.selectedSlot) || this.isOwnTimeKept;
  }
  get isSelectedTimeSlotValid() {
    return Boolean(this.selectedSlot?.startTimeInMs && this.areSlotsAvailable);
  }
  handleInvalidModel(messages: Messages) {
    messages.showError(
      t("checkout.timeModel.currentTimeInvalid.title", "Missing Details"),
      t("checkout.timeModel.currentTimeInvalid.message", "Please enter all highlighted fields."),
    );
  }
  submitErrorHandler(messages: Messages, error: unknown, token?: Token): boolean {
    return handleRefusal(error, this.platformUtil, messages, {
      closeTimeSheet: () => this.setTimeModalShown(false),
      setTimeAgain: () => {
        const { order, selectedSlot, wanted } = this;
        return ApiServices.Times.setOrderPickupTime(
          wanted.time,
          order.id || order.session?.orderContext?.orderId,
          token,
          !selectedSlot && wanted.isSoonest,
        );
      },
    });
  }

  // The order

  setSessionDetails(details?: SessionDetails | null) {
    this.keepSession(details);
  }
  setOrderID(id?: string | null) {
    this.order.id = id;
  }
  get restaurantNow() {
    return this.order.now;
  }
  get isDeliveryOrder() {
    return this.order.isDelivery;
  }
  get isValidDeliveryDate() {
    return this.order.isDeliveryAhead;
  }
  get needMoreCookTime() {
    return this.order.change?.moreCookTimeFlag;
  }
  get doesCartHaveItemWithNoPickupTime() {
    const { itemCount = 0 } = this.order.session?.orderContext ?? {};
    return itemCount > 0 && !this.order.time;
  }
  /** The pickup time for a delivery order that is changed to a pickup. */
  get deliveryDateForPickupSwitch() {
    return moment(this.order.changedTime ?? this.order.deliveryTime ?? this.order.now);
  }

  // The offered times

  setAppAttributes(attributes?: AppAttributes | null) {
    this.offer.attributes = attributes;
  }
  get capacitySlotsResponse() {
    return this.offer.response;
  }
  setCapacitySlotsResponse(response?: CapacitySlotsResponse | null) {
    this.offer.response = response;
  }
  setCartLeadTime(minutes?: number | null) {
    this.offer.cartLeadTime = minutes;
  }
  get deliveryMode() {
    return this.offer.deliveryMode;
  }
  set deliveryMode(mode: string | null | undefined) {
    this.offer.deliveryMode = mode;
  }
  get extDeliveryScheduledEnabled() {
    return this.offer.isScheduledDeliveryOn;
  }
  get restaurantLocalTime() {
    return this.offer.now;
  }
  get isRestaurantClosedToday() {
    return this.offer.isClosed;
  }
  get availableSlots() {
    return this.offer.slots;
  }
  get areSlotsAvailable() {
    return this.offer.slots.length > 0;
  }
  get firstAvailableSlot(): TimeSlot | null {
    return this.offer.slots[0] ?? null;
  }
  onTimeSlotSelection(label?: string | null) {
    this.choice.slot = this._getSlotByStartTimeStr(label);
  }

  setCanCheckoutWithTodaysDate(canCheckout: boolean) {
    this.offer.isTodayPossible = canCheckout;
  }
  get maxFutureDate() {
    return this.offer.lastDay;
  }
  get calendarConfig() {
    const { excludedDays: excludeDates, firstDay: minDate, lastDay: maxDate } = this.offer;
    return { minDate, maxDate, excludeDates };
  }
  get calendarDates(): Date[] {
    const { minDate, maxDate, excludeDates } = this.calendarConfig;
    return daysBetween(minDate, maxDate, excludeDates);
  }

  // As soon as possible

  get isAsapEnabled() {
    return this.isASapEnabledAPI && this.areSlotsAvailable;
  }
  get isAsapCutOffReached() {
    return !this.offer.isSoonestPossible;
  }
  get asapCutoffTime() {
    return this.offer.response?.asapCutoffTime ?? 0;
  }
  get asapTextForModalOption() {
    return soonestTimeText(this.offer.minutesToSoonest);
  }
  /** Whether the order has the soonest time, and it is still possible. */
  get isASAPSelected() {
    return this.order.isSoonest && this.offer.isSoonestPossible;
  }
  /** Selects the soonest time if it is possible, unless another time is selected. */
  syncAsapSelectionData() {
    if (!this.selectedSlot?.startTimeInMs) return;
    const isWanted = this.isSoonestChosen !== false;
    this.choice.isSoonest = isWanted && this.isAsapEnabled && this.offer.isSoonestPossible;
  }
  get togoDeliveryAsapEnabled() {
    const isPossible = this.isAsapEnabled && this.offer.isSoonestPossible;
    return isPossible && this.siteLevelTogoDeliveryAsapEnabled;
  }
  get togoDeliveryAsapSelected() {
    return this.togoDeliveryAsapEnabled && this.order.isSoonest;
  }

  // Only the group's own pages use the names below.

  get isDineInOrder() {
    return this.order.type === ORDER_TYPES.ORDER_AHEAD;
  }
  get dateTimeAtRestaurantLocationTimezone() {
    return this.order.nowAtRestaurant;
  }
  get validPickupTime() {
    return this.order.isPickupAhead;
  }
  get selectedTimeOnPageLoad() {
    return this.order.sessionTime;
  }
  get currentAPIPickupTime() {
    return this.ownTime;
  }
  get isFreshSession() {
    return this.order.isNew;
  }
  get localdateTimeSelection() {
    return this.order.confirmed?.time;
  }
  setLocaldateTimeSelection(time?: ClockTime | null) {
    this.order.confirmed = time ? { time, isSoonest: this.wanted.isSoonest } : null;
  }
  setPickupTimeResponse(response?: SetPickupTimeResponse | null) {
    if (response) this.keepNewTime(response);
    else this.order.change = null;
  }
  get recentTimeSelectionFromAPI(): TimeSource {
    if (this.order.change) return sources.SET_PICKUP_TIME_API;
    return this.offer.response ? sources.FETCH_TIME_API : sources.SESSION_DETAILS;
  }
  /** If the time was set together with the restaurant, it is in the session. */
  setRecentTimeSelectionFromAPi(source?: TimeSource | null) {
    if (source === sources.LOCATION_CONFIRMATION_API) this.order.change = null;
  }

  get currentRequestedDate() {
    return this.offer.requestedDay;
  }
  set currentRequestedDate(day: ClockTime<number> | null | undefined) {
    this.offer.requestedDay = day;
  }
  get fetchTimeOrderType() {
    return this.offer.orderType;
  }
  set setFetchTimeOrderTypeData(type: number | string | null | undefined) {
    this.offer.orderType = type == null || type === "" ? undefined : Number(type);
  }
  get canCheckoutWithTodaysDate() {
    return this.offer.isTodayPossible;
  }
  getHolidayList() {
    return this.offer.excludedDays;
  }
  getDatesBetween = daysBetween;
  get _sortedSlots() {
    return this.offer.kitchenSlots;
  }
  get _apiLeadTime() {
    return this.offer.leadTime;
  }
  get _leadTimeCapSlot() {
    return this.offer.soonestKitchenSlot;
  }
  get _effectiveLeadTime() {
    return this.offer.minutesToSoonest;
  }

  get selectedCalendarDate(): ClockTime<Date> {
    return this.selectedDay;
  }
  set selectedCalendarDate(day: ClockTime | null | undefined) {
    this.choice.showDay(day);
  }
  get selectedCalendarTime(): ClockTime<Date> {
    return new Date(this.choice.slot?.startTimeInMs ?? this.ownTime);
  }
  get calendarDisplayDate() {
    return this.labelOf(this.selectedDay, false);
  }
  get currentAPITimeSlot() {
    return this.ownSlot;
  }
  get currentTimeSlot() {
    return this.selectedSlot;
  }
  get selectedTimeSlotFromDD() {
    return this.selectedSlot;
  }
  set selectedTimeSlotFromDD(slot: TimeSlot | null | undefined) {
    this.choice.slot = slot ?? null;
  }
  get selectedTimeSlot() {
    return this.selectedSlot;
  }
  set selectedTimeSlot(slot: TimeSlot | null | undefined) {
    this.choice.slot = slot ?? null;
  }

  get isAsapSelectedFromAPI() {
    return this.order.isSoonest;
  }
  get isASapEnabledAPI() {
    return (this.offer.response ?? this.order.session)?.asapEnabled ?? false;
  }
  get isAsapSelected() {
    return this.isSoonestChosen;
  }
  get isAsapOptionSelected() {
    return this.isSoonestChosen;
  }
  set isAsapOptionSelected(isSelected: boolean | null) {
    this.choice.isSoonest = isSelected;
  }
  get siteLevelTogoDeliveryAsapEnabled() {
    return isSwitchedOn(this.offer.attributes?.configs?.enableTogoDeliveryAsap);
  }

  get doesApiPickupTimeHasSlot() {
    return this.isOwnTimeOffered;
  }
  get isSelectedDateDayOfPickup() {
    return moment(this.ownTime).isSame(this.selectedSlot?.startTimeInMs, "day");
  }
  @observable accessor timeUpdatedModalAcknowledged: boolean | undefined;
  /** Whether to show that the order's time is no longer offered, until the guest has seen it. */
  @computed get shouldShowAutomaticTimeUpdateMessage(): boolean | undefined {
    const { offer, order, ownSlot } = this;
    if (this.isTimeModalShown || (order.isSoonest && !offer.response)) return false;
    if (this.timeUpdatedModalAcknowledged) return undefined;
    if (order.isSoonest) return !offer.isSoonestPossible;
    const isOnItsDay = ownSlot && this.isSelectedDateDayOfPickup;
    return Boolean(isOnItsDay && !this.isTimeWithinSlot(this.ownTime, ownSlot));
  }

  _getKVSlot(time: ClockTime<number> = Number.NaN) {
    return this.availableSlots.find((slot) => holds(slot, time)) ?? this.firstAvailableSlot;
  }
  _getCapSlot(time: ClockTime<number>) {
    return this.offer.kitchenSlots.find((slot) => holds(slot, time)) ?? null;
  }
  _getSlotByStartTimeStr(label?: string | null) {
    return this.availableSlots.find(({ startTime }) => startTime === label) ?? null;
  }
  getNextAvailableKVSlot(time: ClockTime<number>) {
    return this.offer.firstSlotTo(time);
  }
  _ensureSlotOrAdvance(time: ClockTime<number>) {
    return this.offer.firstSlotTo(time)?.startTimeInMs;
  }
  isTimeWithinSlot(time: ClockTime<number>, { startTimeInMs, endTimeInMs }: TimeSlot) {
    return startTimeInMs <= time && time <= endTimeInMs;
  }
  _getTimeOfSelectedDay(time: string, pattern: string): ClockTime<number> {
    return timeOnDay(this.selectedDay, time, pattern).getTime();
  }
  generateKVSlots(windows: TimeWindow[], step = this.offer.response?.interval) {
    return slotsIn(windows, step, this.selectedDay);
  }
  _convertToUCPSlots(slots: CapacitySlot[] | null | undefined, isAvailable: boolean) {
    return kitchenSlots(slots, isAvailable, this.selectedDay);
  }
  filterBySafeSlotsForDay(day: DateValue, slots: TimeSlot[]) {
    return slotsWithin(safeWindows(this.offer.response?.safeTimeSlot), slots, day);
  }
  filterSlotsIfOverlap = without;
  _overlap = overlap;
  _getFormattedDate(time: DateValue = this.restaurantNow, withTime = true) {
    return this.labelOf(time, withTime);
  }
  _formatAsapTime(time: DateValue, minutes: number) {
    return soonestTimeLabel(time, minutes, this.isWeb);
  }

  @observable accessor datePickerIsOpen = false;
  @observableRef accessor datePickerRef: ElementHandle = { current: null };
  @observableRef accessor timePickerRef: ElementHandle = { current: null };
  onDatepickerFocus() {
    const picker = this.datePickerRef.current as { input?: Element } | null;
    picker?.input?.classList?.toggle("delivery-date-selected");
    this.datePickerIsOpen = !this.datePickerIsOpen;
  }
  onTimeSlotFocus() {
    const picker = this.timePickerRef.current as Element | null;
    picker?.classList?.toggle("delivery-date-wrapper-selected");
  }
}
