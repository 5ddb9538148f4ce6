import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PickupTimes, SetPickupTime, TimedMeal } from "vornix/api/types/times-types";
import { ERecentTimeSelectionFromAPI, type SessionDetails } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import type { PlatformUtil } from "vornix/core/platform-util";
import { ResponseOrder } from "vornix/foundation/guards/response-order";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { TimeSlot } from "./time-slot";

/** False if the restaurant doesn't serve the meal. */
type MealWindow = Partial<TimedMeal> | false | null;

/** The response that says when a restaurant takes orders on a day. */
export interface CapacitySlotsResponse extends Omit<Partial<PickupTimes>, "times"> {
  times?: { lunch?: MealWindow; dinner?: MealWindow } | null;
}

export type SetPickupTimeResponse = Partial<SetPickupTime>;

type TimeSource = keyof typeof ERecentTimeSelectionFromAPI;

/** Identifies the order, its type and its restaurant. */
const situationOf = (details?: SessionDetails | null) => {
  const { orderId, orderTypeValue = ORDER_TYPES.TOGO_PICKUP } = details?.orderContext ?? {};
  return [orderId, orderTypeValue, details?.restaurantDetails?.restaurantNumber].join();
};

/** The data that stores set in the time model, such as the services' responses. */
export class TimeInputs {
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;
  @observableRef accessor _capacitySlotsResponse: CapacitySlotsResponse | null | undefined;
  @observableRef accessor _setPickupTimeResponse: SetPickupTimeResponse | null | undefined;
  /** The kind of the latest response about the order's time. */
  @observable accessor _recentTimeSelectionFromAPI: TimeSource | null | undefined;
  @observable accessor _currentRequestedDate: ClockTime<number> | null | undefined;
  /** The order type for which the slots were fetched. */
  @observable accessor _fetchTimeOrderType: number | undefined;
  /** The order's lead time in minutes. */
  @observable accessor _cartLeadTime: number | null | undefined;
  @observable accessor _orderID: string | null | undefined = null;
  /** The time chosen before an order exists. */
  @observableRef accessor _localdateTimeSelection: ClockTime | null | undefined = null;
  /** "later" for a scheduled to-go delivery. */
  @observable accessor deliveryMode: string | null | undefined = null;
  /** The slot selected in a list or by a store. */
  @observableRef accessor _selectedTimeSlotFromDD: TimeSlot | null | undefined;
  /** Whether the soonest time is selected. Null without a selection. */
  @observable accessor _isAsapOptionSelected: boolean | null = null;

  /** The menu store and the checkout both load times into this model. */
  readonly loads = new ResponseOrder();

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setSessionDetails(details?: SessionDetails | null) {
    if (situationOf(details) !== situationOf(this._sessionDetails)) {
      // Times set for another order, or for this one before it changed, are outdated.
      this._recentTimeSelectionFromAPI = null;
      this._localdateTimeSelection = null;
    }
    // A new session is newer than the time set before. Another device may have changed it since.
    if (details !== this._sessionDetails) this.forgetSetTime();
    this._sessionDetails = details;
    const hasTime = details?.orderContext?.actualPickupTime && !this._setPickupTimeResponse;
    if (hasTime && !details.asapSelected) this._isAsapOptionSelected = false;
  }

  get capacitySlotsResponse() {
    return this._capacitySlotsResponse;
  }

  @action setCapacitySlotsResponse(response?: CapacitySlotsResponse | null) {
    this._capacitySlotsResponse = response;
  }

  /** Ends the guest's selection: the services may have set a later time than the selected one. */
  @action setPickupTimeResponse(response?: SetPickupTimeResponse | null) {
    this._setPickupTimeResponse = response;
    if (!response) return;
    this._isAsapOptionSelected = null;
    this._selectedTimeSlotFromDD = null;
  }

  private forgetSetTime() {
    const { SET_PICKUP_TIME_API } = ERecentTimeSelectionFromAPI;
    this._setPickupTimeResponse = null;
    if (this._recentTimeSelectionFromAPI === SET_PICKUP_TIME_API) {
      this._recentTimeSelectionFromAPI = null;
    }
  }

  @computed get recentTimeSelectionFromAPI(): TimeSource {
    return this._recentTimeSelectionFromAPI ?? ERecentTimeSelectionFromAPI.SESSION_DETAILS;
  }

  /**
   * If the time was set together with the restaurant, drops the earlier response from setting only
   * the time.
   */
  @action setRecentTimeSelectionFromAPi(source?: TimeSource | null) {
    this._recentTimeSelectionFromAPI = source;
    const isInSession = source === ERecentTimeSelectionFromAPI.LOCATION_CONFIRMATION_API;
    if (isInSession) this._setPickupTimeResponse = null;
  }

  @actionWrite set currentRequestedDate(day: ClockTime<number> | null | undefined) {
    this._currentRequestedDate = day;
  }

  get fetchTimeOrderType() {
    return this._fetchTimeOrderType;
  }

  /** The services send the type as a number or a string. */
  @actionWrite set setFetchTimeOrderTypeData(type: number | string | null | undefined) {
    this._fetchTimeOrderType = type == null || type === "" ? undefined : Number(type);
  }

  @action setCartLeadTime(minutes?: number | null) {
    this._cartLeadTime = minutes;
  }

  @action setOrderID(id?: string | null) {
    this._orderID = id;
  }

  get localdateTimeSelection() {
    return this._localdateTimeSelection;
  }

  @action setLocaldateTimeSelection(time?: ClockTime | null) {
    this._localdateTimeSelection = time;
  }
}
