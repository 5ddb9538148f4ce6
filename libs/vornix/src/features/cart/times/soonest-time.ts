import { action, computed } from "mobx";
import { ERecentTimeSelectionFromAPI } from "vornix/api/types/user-types";
import { actionWrite } from "vornix/core/action-write";
import { isSwitchedOn } from "vornix/foundation/switches";
import { OfferedSlots } from "./offered-slots";
import { soonestTimeText } from "./time-labels";

const MINUTE = 60_000;

/**
 * The soonest time ("ASAP") that an order can have: whether the guest may and does want it, and how
 * many minutes it means.
 */
export class SoonestTime extends OfferedSlots {
  // What the servers say

  @computed get isAsapSelectedFromAPI(): boolean {
    return this.latestAnswer?.asapSelected ?? false;
  }

  @computed get isASapEnabledAPI(): boolean {
    return this.latestAnswer?.asapEnabled ?? false;
  }

  private get latestAnswer() {
    switch (this.recentTimeSelectionFromAPI) {
      case ERecentTimeSelectionFromAPI.SET_PICKUP_TIME_API:
        return this._setPickupTimeResponse;
      case ERecentTimeSelectionFromAPI.FETCH_TIME_API:
        return this._capacitySlotsResponse;
      default:
        return this._sessionDetails;
    }
  }

  /** May be offered. */
  @computed get isAsapEnabled(): boolean {
    return this.isASapEnabledAPI && !this.isRestaurantClosedToday && this.areSlotsAvailable;
  }

  /** Is the order's time by the servers, and still possible. */
  @computed get isASAPSelected(): boolean {
    return this.isAsapSelectedFromAPI && !this.isAsapCutOffReached;
  }

  // What the guest wants: true, false, or null for no choice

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

  /** Settles the choice before a time is sent: without one, it is the soonest time if possible. */
  @action syncAsapSelectionData() {
    if (!this.currentTimeSlot?.startTimeInMs) return;
    const isWanted = this.isAsapOptionSelected !== false;
    this._isAsapOptionSelected = isWanted && this.isAsapEnabled && !this.isAsapCutOffReached;
  }

  // How soon it is, in minutes

  /** The dishes in the cart may take longer than the kitchen usually does. */
  @computed get _apiLeadTime(): number | undefined {
    return this._cartLeadTime || this._capacitySlotsResponse?.leadTime;
  }

  @computed get _leadTimeCapSlot() {
    const leadTime = this._capacitySlotsResponse?.leadTime ?? 0;
    return this._getCapSlot(this.restaurantLocalTime + leadTime * MINUTE);
  }

  /** A full kitchen puts the order off to its next free slot; -1 when there is none. */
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
