import { formatAMPM, formatDate } from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type {
  LocationTimeRecord,
  PickupTimesRecord,
  SetPickupTime,
  SetPickupTimeRecord,
} from "../types/times-types";
import {
  asLocationTimeError,
  content,
  type Envelope,
  retryOnTimeout,
  Service,
  type Token,
  unchanged,
} from "./service";
import { pickupTimes } from "./times/pickup-times";

/** The order's pickup time, and the available times. */
export class TimesService extends Service {
  getPickupTimes(
    token: Token,
    restaurantNum: string | number | undefined,
    date: ClockTime,
    orderType = 0,
    isRealTime = false,
    orderId?: string | null,
  ) {
    return this.call("GET PICKUP_TIMES", {
      locale: true,
      query: {
        restaurantNum,
        orderType: String(orderType),
        pickupDate: formatDate(date),
        isRealTime: String(isRealTime),
        orderId,
      },
      token,
      read: ({ response }: Envelope<PickupTimesRecord>) => pickupTimes(response, date),
    });
  }

  setOrderRestaurantAndPickupTime(
    dateTime: ClockTime | null | undefined,
    restaurantNum: string | number | undefined,
    orderId: string | null | undefined,
    token: Token,
    asapSelected = false,
    validateCartItems = false,
    orderType = 0,
  ) {
    return this.call("PUT LOCATION_TIME", {
      headers: retryOnTimeout,
      token,
      body: {
        validateCartItems,
        restaurantNum,
        asapSelected,
        orderId,
        orderType,
        ...requestedTime(dateTime),
      },
      read: content<LocationTimeRecord>,
      failure: asLocationTimeError,
    });
  }

  setOrderPickupTime(
    dateTime: ClockTime | null | undefined,
    orderId: string | null | undefined,
    token: Token,
    asapSelected = false,
    validateCartItems = true,
  ) {
    return this.call("PUT SETPICKUP_TIME", {
      headers: retryOnTimeout,
      token,
      body: { asapSelected, validateCartItems, orderId, ...requestedTime(dateTime) },
      read: ({ response }: Envelope<SetPickupTimeRecord | undefined>): Partial<SetPickupTime> =>
        response ? { ...response, actualPickupDateTime: response.actualPickupTime.time } : {},
      failure: asLocationTimeError,
    });
  }

  getCapacityTimeSlots(
    restaurantId: string,
    pickupDate: ClockTime,
    orderType: number,
    nextAvailableSlot: unknown,
  ) {
    return this.call<unknown>("GET CAPACITY_TIMES_SLOTS", {
      locale: true,
      query: { orderType, nextAvailableSlot, restaurantId, pickupDate: formatDate(pickupDate) },
      failure: unchanged,
    });
  }
}

const requestedTime = (dateTime?: ClockTime | null) =>
  dateTime && {
    requestedPickupDate: formatDate(dateTime),
    requestedPickupTime: formatAMPM(dateTime),
  };
