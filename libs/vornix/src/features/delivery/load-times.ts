import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { loadTimes } from "vornix/features/cart/times/load-times";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Delivery } from "./delivery";

const { TOGO_PICKUP, TOGO_DELIVERY, CATERING_DELIVERY } = ORDER_TYPES;

interface TimesRequest {
  isPickup?: boolean;
  /** Defaults to the delivering restaurant. */
  restaurantNumber?: string | number | null;
  date?: ClockTime | null;
}

/** Loads the times that a restaurant offers on a day into the time model. */
export class TimesLoader {
  private readonly detailLoads = new LatestRequest();

  constructor(private readonly store: Delivery) {}

  /**
   * Resolves to true if the time model now has the requested times, and to "failed" if the request
   * failed.
   */
  async load(wanted: TimesRequest): Promise<boolean | "failed"> {
    const { deliveryModel, timeModel, rootStore, orderId, isTogo } = this.store;
    const { isPickup = false } = wanted;
    const restaurantNumber =
      wanted.restaurantNumber || deliveryModel.deliveryFrom?.restaurantNumber;
    if (!restaurantNumber) return false;
    const orderType = isPickup ? TOGO_PICKUP : isTogo ? TOGO_DELIVERY : CATERING_DELIVERY;
    const { failure, times, isNewest } = await loadTimes(rootStore, timeModel, {
      restaurantNumber,
      day: wanted.date ?? timeModel.selectedDay,
      orderType,
      orderId,
      isAwaited: isPickup,
    });
    if (failure) {
      this.store.reportFailure(failure);
      return "failed";
    }
    if (!times) return false;
    deliveryModel.donotDeliver = Boolean(times.donotDeliver);
    if (times.donotDeliver) {
      this.drop();
      return false;
    }
    deliveryModel.setCapacitySlotsResponse(times);
    void this.loadDetails(restaurantNumber);
    const isCatering = orderType === CATERING_DELIVERY;
    if (isCatering && times.capacitySlots && isNewest) this.goToFreeDay();
    return true;
  }

  /**
   * Loads the times of the restaurant's current day, and selects this day. The first response may
   * show that it is another day there. A second request then loads the times of that day.
   */
  async loadToday(wanted: Omit<TimesRequest, "date">): Promise<boolean | "failed"> {
    const { timeModel } = this.store;
    timeModel.choice.showDay(timeModel.restaurantNow);
    const result = await this.load(wanted);
    const today = new Date(timeModel.restaurantLocalTime);
    const isToday = moment(today).isSame(timeModel.selectedDay, "day");
    if (result !== true || isToday) return result;
    timeModel.choice.showDay(today);
    return this.load(wanted);
  }

  drop() {
    this.store.timeModel.setCapacitySlotsResponse(null);
  }

  /** Loads the restaurant's details, which contain its hours. */
  private async loadDetails(restaurantNumber: string | number) {
    const { deliveryModel } = this.store;
    const isNewest = this.detailLoads.start();
    const known = deliveryModel.togoDeliveryRestaurantDetails?.restaurantNumber;
    if (known !== String(restaurantNumber)) deliveryModel.setTogoDeliveryRestaurantDetails(null);
    const [, details] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    if (details && isNewest()) deliveryModel.setTogoDeliveryRestaurantDetails(details);
  }

  /** If the selected day has no free time, loads the next day, up to the end of the calendar. */
  private goToFreeDay() {
    const { timeModel } = this.store;
    const nextDay = moment(timeModel.selectedDay).add(1, "day");
    if (timeModel.areSlotsAvailable || nextDay.isAfter(timeModel.maxFutureDate, "day")) return;
    void this.store.lookAt(nextDay);
  }
}
