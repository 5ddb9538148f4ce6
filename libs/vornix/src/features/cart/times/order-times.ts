import { action, computed } from "mobx";
import moment from "moment";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { ResponseOrder } from "vornix/foundation/guards/response-order";
import { PlatformType } from "vornix/foundation/platform-type";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { ChosenTime, type WantedTime } from "./chosen-time";
import { CurrentOrder, type SetPickupTimeResponse } from "./current-order";
import { type CapacitySlotsResponse, OfferedTimes } from "./offered-times";
import { soonestTimeLabel, timeLabel } from "./time-labels";
import { holds, type TimeSlot } from "./time-slots";

export interface DueTime {
  time: ClockTime<number>;
  /** The minutes until an order "as soon as possible" is ready. */
  minutes?: number;
  /** False if the restaurant may not offer the order's own time any more. */
  isOffered: boolean;
}

/**
 * When an order is due. `order` is what the services say about it, `offer` what the restaurant
 * offers, and `choice` what the guest is choosing.
 */
export class OrderTimes {
  readonly order = new CurrentOrder();
  readonly choice = new ChosenTime();
  readonly offer = new OfferedTimes(this.order, () => this.selectedDay);
  /** The menu store and the checkout both load times into this model. */
  readonly loads = new ResponseOrder();

  constructor(readonly platformUtil: PlatformUtil) {}

  // The services' responses

  @action keepSession(session?: SessionDetails | null) {
    const { choice, order } = this;
    if (session === order.session) return;
    const { situation } = order;
    order.session = session;
    // The session is newer than this change. Another device may have set another time since.
    order.change = null;
    if (order.situation === situation) return;
    // The guest wanted this for another order, or for this one before it changed.
    order.confirmed = null;
    choice.isSoonest = null;
  }

  /** Keeps the times of a day, and selects this day. */
  @action keepTimes(
    times: CapacitySlotsResponse,
    day: ClockTime,
    orderType?: number,
    restaurantNumber?: string | number,
  ) {
    this.offer.response = times;
    this.offer.requestedDay = day.valueOf();
    this.offer.orderType = orderType;
    this.offer.restaurantNumber = restaurantNumber;
    this.offer.hasFailed = false;
    // Without an order, the requested day is already selected, until an order has another.
    if (!moment(this.selectedDay).isSame(day, "day")) this.choice.showDay(day);
  }

  /** Ends the guest's choice: the services may have set a later time than the chosen one. */
  @action keepNewTime(response: SetPickupTimeResponse) {
    this.order.change = response;
    this.choice.drop();
  }

  // When the order is due

  /** The checkout shows this time, and sends the order for it. */
  @computed get due(): DueTime | undefined {
    const { offer, order, isSoonest } = this;
    const { time } = order;
    // The minutes aren't known yet.
    if (!offer.response && isSoonest) return undefined;
    if (!this.isOrdersDayLoaded) {
      return time === undefined ? undefined : { time, isOffered: false };
    }
    // If the order's slot has filled up, this is the next free one.
    const slot = offer.slots.find(({ endTimeInMs }) => endTimeInMs > (time ?? 0));
    const start = slot?.startTimeInMs ?? time;
    if (start === undefined) return undefined;
    const isOwnSlot = time === undefined ? order.isNew : Boolean(slot && holds(slot, time));
    const minutes = isSoonest && offer.isSoonestPossible ? offer.minutesToSoonest : undefined;
    return { time: start, minutes, isOffered: isSoonest || isOwnSlot };
  }

  /** Whether the restaurant still offers the order's time, as far as the loaded times say. */
  get isOwnTimeOffered() {
    return this.due?.isOffered ?? this.order.isNew;
  }

  /** Whether the order is due as soon as possible. */
  private get isSoonest(): boolean {
    return this.order.exists ? this.order.isSoonest : Boolean(this.isSoonestChosen);
  }

  /** False while the guest looks at another day than the order's. */
  private get isOrdersDayLoaded() {
    const { time } = this.order;
    const { requestedDay, response } = this.offer;
    const isOrdersDay = (day: ClockTime) => moment(day).isSame(time, "day");
    if (!response || time === undefined) return Boolean(response);
    return isOrdersDay(this.selectedDay) && (!requestedDay || isOrdersDay(requestedDay));
  }

  /** Whether the order keeps its time because the times of its day couldn't be loaded. */
  protected get isOwnTimeKept() {
    const { choice, isOrdersDayLoaded, offer, order } = this;
    return offer.hasFailed && !isOrdersDayLoaded && !choice.day && order.time !== undefined;
  }

  get displayDate(): string | undefined {
    const { due, offer } = this;
    if (this.isOrdersDayLoaded) {
      if (offer.isClosed) return "Restaurant Closed Today";
      if (!offer.slots.length) return "No Slots Available";
    }
    if (due?.minutes === undefined) return due && this.labelOf(due.time);
    return soonestTimeLabel(due.time, due.minutes, this.isWeb);
  }

  labelOf(time: ClockTime, withTime = true) {
    return timeLabel(time, this.order.now, { withTime, isWeb: this.isWeb });
  }

  protected get isWeb() {
    return this.platformUtil.PLATFORM_TYPE === PlatformType.WEB;
  }

  /** Discards the guest's choice. Returns whether the times of the order's day have to load again. */
  dropChoice() {
    this.choice.drop();
    return !this.isOrdersDayLoaded;
  }

  // What the guest would save now

  /** The day whose times are shown: the chosen one, or else the order's. */
  @computed get selectedDay(): ClockTime<Date> {
    return this.choice.day ?? moment(this.ownTime).startOf("day").toDate();
  }

  /** The order's time. Without one, the day whose times were loaded, or the current time. */
  get ownTime(): ClockTime<number> {
    return this.order.time ?? (this.offer.requestedDay || this.order.now.getTime());
  }

  /** The slot that contains the order's time, or else the day's first one. */
  @computed get ownSlot(): TimeSlot | null {
    const { slots } = this.offer;
    const { time = Number.NaN } = this.order;
    return slots.find((slot) => holds(slot, time)) ?? slots[0] ?? null;
  }

  /** A slot that the guest has chosen on another day doesn't count. */
  get selectedSlot(): TimeSlot | null {
    const { slot } = this.choice;
    const isOfDay = slot && moment(slot.startTimeInMs).isSame(this.selectedDay, "day");
    return isOfDay ? slot : this.ownSlot;
  }

  /** Null if the order is new, and the guest hasn't chosen yet. */
  @computed get isSoonestChosen(): boolean | null {
    return this.choice.isSoonest ?? (this.order.isNew ? null : this.order.isSoonest);
  }

  /** If there are no slots to choose from, this is the order's own time. */
  get wanted(): WantedTime {
    const time = this.selectedSlot?.startTimeInMs ?? this.order.time ?? this.order.now;
    return { time, isSoonest: Boolean(this.isSoonestChosen) };
  }
}
