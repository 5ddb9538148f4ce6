import { action, computed } from "mobx";
import { ERecentTimeSelectionFromAPI } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import { isSwitchedOn } from "vornix/foundation/switches";
import { OfferedSlots } from "./offered-slots";
import { soonestTimeText } from "./time-labels";

const MINUTE = 60_000;

/**
 * The soonest time ("ASAP") of an order: whether it is available, whether it is selected, and how
 * many minutes away it is.
 */
export class SoonestTime extends OfferedSlots {
  // The soonest time in the services' responses

  @computed get isAsapSelectedFromAPI(): boolean {
    return this.latestResponse?.asapSelected ?? false;
  }

  @computed get isASapEnabledAPI(): boolean {
    return this.latestResponse?.asapEnabled ?? false;
  }

  private get latestResponse() {
    switch (this.recentTimeSelectionFromAPI) {
      case ERecentTimeSelectionFromAPI.SET_PICKUP_TIME_API:
        return this._setPickupTimeResponse;
      case ERecentTimeSelectionFromAPI.FETCH_TIME_API:
        return this._capacitySlotsResponse;
      default:
        return this._sessionDetails;
    }
  }

  @computed get isAsapEnabled(): boolean {
    return this.isASapEnabledAPI && !this.isRestaurantClosedToday && this.areSlotsAvailable;
  }

  /** Whether the order has the soonest time, and it is still possible. */
  @computed get isASAPSelected(): boolean {
    return this.isAsapSelectedFromAPI && !this.isAsapCutOffReached;
  }

  // Whether the soonest time is selected, by the guest or else in the order

  @computed get isAsapOptionSelected(): boolean | null {
    if (this._isAsapOptionSelected !== null) return this._isAsapOptionSelected;
    return this.isFreshSession ? null : this.isAsapSelectedFromAPI;
  }

  @actionWrite set isAsapOptionSelected(isSelected: boolean | null) {
    this._isAsapOptionSelected = isSelected;
  }

  get isAsapSelected() {
    return this.isAsapOptionSelected;
  }

  /** Selects the soonest time if it is possible, unless another time is selected. */
  @action syncAsapSelectionData() {
    if (!this.currentTimeSlot?.startTimeInMs) return;
    const isWanted = this.isAsapOptionSelected !== false;
    this._isAsapOptionSelected = isWanted && this.isAsapEnabled && !this.isAsapCutOffReached;
  }

  // The minutes until the soonest time

  @computed get _apiLeadTime(): number | undefined {
    return this._cartLeadTime || this._capacitySlotsResponse?.leadTime;
  }

  @computed get _leadTimeCapSlot() {
    const leadTime = this._capacitySlotsResponse?.leadTime ?? 0;
    return this._getCapSlot(this.restaurantLocalTime + leadTime * MINUTE);
  }

  /** The minutes until the soonest time, or -1 if there is none. */
  @computed get _effectiveLeadTime(): number {
    const leadTime = this._apiLeadTime;
    if (leadTime == null) return -1;
    if (this._leadTimeCapSlot?.isAvailable) return leadTime;
    const now = this.restaurantLocalTime;
    const slot = this.getNextAvailableKVSlot(now + leadTime * MINUTE);
    return slot ? (slot.startTimeInMs - now) / MINUTE : -1;
  }

  get asapCutoffTime(): number {
    return this._capacitySlotsResponse?.asapCutoffTime ?? 0;
  }

  @computed get isAsapCutOffReached(): boolean {
    return this._effectiveLeadTime === -1 || this._effectiveLeadTime > this.asapCutoffTime;
  }

  get asapTextForModalOption() {
    return soonestTimeText(this._effectiveLeadTime);
  }

  // To-go deliveries

  get siteLevelTogoDeliveryAsapEnabled(): boolean {
    return isSwitchedOn(this._appAttributes?.configs?.enableTogoDeliveryAsap);
  }

  @computed get togoDeliveryAsapEnabled(): boolean {
    return this.isAsapEnabled && !this.isAsapCutOffReached && this.siteLevelTogoDeliveryAsapEnabled;
  }

  @computed get togoDeliveryAsapSelected(): boolean {
    return this.togoDeliveryAsapEnabled && this.isAsapSelectedFromAPI;
  }
}
