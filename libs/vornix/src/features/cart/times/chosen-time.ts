import { action, observable, observableRef } from "mobx";
import moment from "moment";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { onDeviceClock } from "vornix/foundation/time-zones";
import type { TimeSlot } from "./time-slots";

/** A time that the guest wants for the order. */
export interface WantedTime {
  time: ClockTime;
  /** If true, the services choose the time. */
  isSoonest: boolean;
}

/** What the guest is choosing for the order. Nothing changes until it is saved. */
export class ChosenTime {
  /** The day whose times are shown. Null for the order's own day. */
  @observableRef accessor day: ClockTime<Date> | null = null;
  @observableRef accessor slot: TimeSlot | null = null;
  /** Whether the guest wants the order as soon as possible. Null without a choice. */
  @observable accessor isSoonest: boolean | null = null;

  /**
   * Selects a day, and keeps the chosen slot. Accepts a date in any time zone, and keeps its day and
   * time of day.
   */
  @action showDay(day: ClockTime | null | undefined) {
    this.day = day ? onDeviceClock(moment(day)) : null;
  }

  /** Selects a day on which the guest hasn't chosen a slot yet. */
  @action lookAt(day: ClockTime) {
    this.showDay(day);
    this.slot = null;
  }

  @action drop() {
    this.day = null;
    this.slot = null;
    this.isSoonest = null;
  }
}
