import { runInAction } from "mobx";
import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { PickupTimes } from "vornix/api/types/times-types";
import { ERecentTimeSelectionFromAPI } from "vornix/api/types/user-types";
import { formatDate } from "vornix/foundation/dates";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { ResponseOrder } from "vornix/foundation/guards/response-order";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Delivery } from "./delivery";

const { TOGO_PICKUP, TOGO_DELIVERY, CATERING_DELIVERY } = ORDER_TYPES;

interface TimesRequest {
  /** The order is to be fetched, not delivered. */
  isPickup?: boolean;
  /** Without one, it is the delivering restaurant. */
  restaurantNumber?: string | number | null;
  date?: ClockTime | null;
}

/** Loads the times that a restaurant offers on a day into the time model. */
export class TimesLoader {
  private readonly answers = new ResponseOrder();
  private readonly detailLoads = new LatestRequest();
  /** What the time model's slots were asked for. */
  private held = "";

  constructor(private readonly store: Delivery) {}

  /** Answers whether the time model has what was asked for; "failed" when nobody can say. */
  async load(wanted: TimesRequest): Promise<boolean | "failed"> {
    const { deliveryModel, timeModel, isTogo } = this.store;
    const { isPickup = false } = wanted;
    const date = wanted.date ?? timeModel.selectedCalendarDate;
    const restaurantNumber =
      wanted.restaurantNumber || deliveryModel.deliveryFrom?.restaurantNumber;
    if (!restaurantNumber) return false;
    const orderType = isPickup ? TOGO_PICKUP : isTogo ? TOGO_DELIVERY : CATERING_DELIVERY;
    const request = `${restaurantNumber} ${formatDate(date)} ${orderType}`;
    const answers = this.answers.start();
    const [failure, times] = await handle(this.ask(restaurantNumber, date, orderType));

    if (failure) {
      if (answers.isNewest()) this.dropOthersThan(request);
      this.store.reportFailure(failure);
      return "failed";
    }
    // A switch to pickup goes on with the very times that it asked for.
    if (!answers.mayStore() && !isPickup) return false;
    deliveryModel.donotDeliver = Boolean(times.donotDeliver);
    if (times.donotDeliver) {
      this.dropOthersThan(request);
      return false;
    }
    this.keep(times, orderType);
    this.held = request;
    void this.loadDetails(restaurantNumber);
    const isCatering = orderType === CATERING_DELIVERY;
    if (isCatering && times.capacitySlots && answers.isNewest()) this.goToFreeDay();
    return true;
  }

  /**
   * The same for the restaurant's today, which becomes the chosen day. Far from the restaurant the
   * phone may have another date, and only the answer tells the restaurant's.
   */
  async loadToday(wanted: Omit<TimesRequest, "date">): Promise<boolean | "failed"> {
    const { timeModel } = this.store;
    timeModel.selectedCalendarDate = timeModel.restaurantNow;
    const answer = await this.load(wanted);
    const today = new Date(timeModel.restaurantLocalTime);
    const isToday = moment(today).isSame(timeModel.selectedCalendarDate, "day");
    if (answer !== true || isToday) return answer;
    timeModel.selectedCalendarDate = today;
    return this.load(wanted);
  }

  drop() {
    this.held = "";
    this.store.timeModel.setCapacitySlotsResponse(null);
  }

  private async ask(restaurantNumber: string | number, date: ClockTime, orderType: number) {
    const token = await this.store.rootStore.user.getTokenSilentIfLoggedIn();
    const { orderId } = this.store;
    return ApiServices.Times.getPickupTimes(
      token,
      restaurantNumber,
      date,
      orderType,
      false,
      orderId,
    );
  }

  private keep(times: PickupTimes, orderType: number) {
    const { deliveryModel, timeModel } = this.store;
    runInAction(() => {
      timeModel.setCapacitySlotsResponse(times);
      deliveryModel.setCapacitySlotsResponse(times);
      timeModel.setRecentTimeSelectionFromAPi(ERecentTimeSelectionFromAPI.FETCH_TIME_API);
      timeModel.setFetchTimeOrderTypeData = orderType;
    });
  }

  /** Slots of another restaurant or day would be offered as if they were those asked for. */
  private dropOthersThan(request: string) {
    if (this.held !== request) this.drop();
  }

  /** The restaurant's hours. */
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

  /** A day without a free time gives way to the next one, as far as the calendar goes. */
  private goToFreeDay() {
    const { timeModel } = this.store;
    const nextDay = moment(timeModel.selectedCalendarDate).add(1, "day");
    if (timeModel.areSlotsAvailable || nextDay.isAfter(timeModel.maxFutureDate, "day")) return;
    timeModel.selectedCalendarDate = nextDay;
    timeModel.selectedTimeSlotFromDD = null;
    void this.store.fetchTimes();
  }
}
