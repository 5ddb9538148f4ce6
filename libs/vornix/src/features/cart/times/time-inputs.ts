import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PickupTimes, SetPickupTime, TimedMeal } from "vornix/api/types/times-types";
import { ERecentTimeSelectionFromAPI, type SessionDetails } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import type { PlatformUtil } from "vornix/core/platform-util";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** False: the restaurant doesn't serve this meal on that day. */
type MealWindow = Partial<TimedMeal> | false | null;

/** When a restaurant takes orders on one day. */
export interface CapacitySlotsResponse extends Omit<Partial<PickupTimes>, "times"> {
  times?: { lunch?: MealWindow; dinner?: MealWindow } | null;
}

export type SetPickupTimeResponse = Partial<SetPickupTime>;

type TimeSource = keyof typeof ERecentTimeSelectionFromAPI;

/** For what a time was set: the order, its type and its restaurant. */
const situationOf = (details?: SessionDetails | null) => {
  const { orderId, orderTypeValue = ORDER_TYPES.TOGO_PICKUP } = details?.orderContext ?? {};
  return [orderId, orderTypeValue, details?.restaurantDetails?.restaurantNumber].join();
};

/**
 * What the time model is told by the store that owns it: the servers' answers about the order's
 * time, each replaced as a whole, and the guest's choice of the soonest time.
 */
export class TimeInputs {
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;
  @observableRef accessor _capacitySlotsResponse: CapacitySlotsResponse | null | undefined;
  @observableRef accessor _setPickupTimeResponse: SetPickupTimeResponse | null | undefined;
  /** Which of these answers has set the order's time last. */
  @observable accessor _recentTimeSelectionFromAPI: TimeSource | null | undefined;
  /** The day and the order type for which the slots were fetched. */
  @observable accessor _currentRequestedDate: ClockTime<number> | null | undefined;
  @observable accessor _fetchTimeOrderType: number | undefined;
  /** Minutes that the dishes in the cart take. */
  @observable accessor _cartLeadTime: number | null | undefined;
  @observable accessor _orderID: string | null | undefined = null;
  /** The time chosen while there is no order yet. */
  @observableRef accessor _localdateTimeSelection: ClockTime | null | undefined = null;
  /** Whether a to-go delivery comes as soon as possible or later. */
  @observable accessor deliveryMode: string | null | undefined = null;
  /** Whether the guest wants the soonest time; null as long as they haven't said. */
  @observable accessor _isAsapOptionSelected: boolean | null = null;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setSessionDetails(details?: SessionDetails | null) {
    if (situationOf(details) !== situationOf(this._sessionDetails)) {
      // What was said of another order, or of this one before it changed, no longer holds.
      this._recentTimeSelectionFromAPI = null;
      this._setPickupTimeResponse = null;
      this._localdateTimeSelection = null;
    }
    this._sessionDetails = details;
    // A time that was set since then counts before what the session says.
    const hasTime = details?.orderContext?.actualPickupTime && !this._setPickupTimeResponse;
    if (hasTime && !details.asapSelected) this._isAsapOptionSelected = false;
  }

  get capacitySlotsResponse() {
    return this._capacitySlotsResponse;
  }

  @action setCapacitySlotsResponse(response?: CapacitySlotsResponse | null) {
    this._capacitySlotsResponse = response;
  }

  /** The answer says whether the order has the soonest time, whatever was chosen before. */
  @action setPickupTimeResponse(response?: SetPickupTimeResponse | null) {
    this._setPickupTimeResponse = response;
    if (response) this._isAsapOptionSelected = null;
  }

  @computed get recentTimeSelectionFromAPI(): TimeSource {
    return this._recentTimeSelectionFromAPI ?? ERecentTimeSelectionFromAPI.SESSION_DETAILS;
  }

  /** A time that was set together with the restaurant stands in the session; it outdates others. */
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

  /** The servers send the type as a number or as a text. */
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
