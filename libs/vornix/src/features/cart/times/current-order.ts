import { computed, observable, observableRef } from "mobx";
import moment from "moment";
import type { SetPickupTime } from "vornix/api/types/times-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import {
  applyTimezone,
  getAdjustedRestaurantLocalTime,
  onDeviceClock,
} from "vornix/foundation/time-zones";
import type { WantedTime } from "./chosen-time";

const { DATE_TIME_FORMAT_WITH_SLASH, DATE_TIME_FORMAT_WITH_TIME } = DATE_CONSIDERATIONS;
const { CATERING_DELIVERY, CATERING_PICKUP, TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

export type SetPickupTimeResponse = Partial<SetPickupTime>;

/**
 * What the services say about the order and its time. A `ClockTime` is the restaurant's local time,
 * expressed in the device's time zone.
 */
export class CurrentOrder {
  @observableRef accessor session: SessionDetails | null | undefined;
  /** The response that has set the order's time after the session was loaded. */
  @observableRef accessor change: SetPickupTimeResponse | null | undefined;
  @observable accessor id: string | null | undefined = null;
  /** What the guest has confirmed before an order exists. */
  @observableRef accessor confirmed: WantedTime | null = null;

  /** Identifies the order, its type and its restaurant. */
  get situation() {
    const { orderId, orderTypeValue = TOGO_PICKUP } = this.session?.orderContext ?? {};
    return [orderId, orderTypeValue, this.session?.restaurantDetails?.restaurantNumber].join();
  }

  get exists() {
    return Boolean(this.id || this.session?.orderContext?.orderId);
  }

  /** Whether the order has no pickup time yet. */
  get isNew() {
    return !this.session?.orderContext?.actualPickupTime && !this.change && !this.confirmed;
  }

  get type() {
    return this.session?.orderContext?.orderTypeValue;
  }

  get isDelivery() {
    return this.type === CATERING_DELIVERY || this.type === TOGO_DELIVERY;
  }

  /** Undefined if the order has no time, or if the session's time has passed. */
  @computed get time(): ClockTime<number> | undefined {
    if (!this.exists && this.confirmed) return this.confirmed.time.valueOf();
    return this.changedTime ?? this.sessionTime;
  }

  /** Whether the order is due as soon as possible. */
  get isSoonest() {
    if (!this.exists && this.confirmed) return this.confirmed.isSoonest;
    return (this.change ?? this.session)?.asapSelected ?? false;
  }

  get changedTime(): ClockTime<number> | undefined {
    const { actualPickupDateTime: time } = this.change ?? {};
    return time ? moment(time, DATE_TIME_FORMAT_WITH_TIME).valueOf() : undefined;
  }

  @computed get sessionTime(): ClockTime<number> | undefined {
    if (this.isDelivery) return this.deliveryTime;
    const time = this.session?.orderContext?.actualPickupDateTime;
    return this.isPickupAhead ? time?.getTime() : undefined;
  }

  get deliveryTime(): ClockTime<number> | undefined {
    return this.isDeliveryAhead ? this.delivery?.actualDeliveryDateTime?.getTime() : undefined;
  }

  // These getters depend on the current time, so they aren't `@computed`.

  /** False once the session's delivery time has passed. */
  get isDeliveryAhead(): boolean {
    const { deliveryDate, deliveryTime } = this.delivery ?? {};
    return !(this.isDelivery && this.hasPassed(deliveryDate, deliveryTime));
  }

  /** False once the session's pickup time has passed. */
  get isPickupAhead(): boolean {
    const { actualPickupDate, actualPickupTime } = this.session?.orderContext ?? {};
    const isPickup = this.type === TOGO_PICKUP || this.type === CATERING_PICKUP;
    return !(isPickup && this.hasPassed(actualPickupDate, actualPickupTime));
  }

  /** The restaurant's current local time, in its own time zone. */
  get nowAtRestaurant() {
    const { timeZone, dayLightSavingTime } = this.session?.restaurantDetails ?? {};
    return getAdjustedRestaurantLocalTime(timeZone, dayLightSavingTime);
  }

  get now(): ClockTime<Date> {
    return onDeviceClock(this.nowAtRestaurant);
  }

  private get delivery() {
    return this.session?.deliveryGroup?.deliveryServiceDateTime;
  }

  /** The current minute counts as passed. */
  private hasPassed(date?: string, time?: string): boolean {
    if (!date || !time) return false;
    const zone = this.session?.restaurantDetails?.timeZone;
    const now = this.nowAtRestaurant.clone().startOf("minute");
    return applyTimezone(`${date} ${time}`, DATE_TIME_FORMAT_WITH_SLASH, zone) <= now;
  }
}
