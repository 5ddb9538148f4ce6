import { action, computed, observable, observableRef } from "mobx";
import moment from "moment";
import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { BrandRules } from "vornix/foundation/brand-rules";
import { getDateInSuperScriptForm } from "vornix/foundation/dates";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { getFormattedPriceByBrand } from "vornix/foundation/prices";
import { isSwitchedOn } from "vornix/foundation/switches";
import { hasText, t } from "vornix/foundation/texts";
import {
  checkInLead,
  isBroughtToCar,
  isCancelled,
  isPickedUp,
  orderNumber,
  pickupInstant,
} from "../check/check-summary";
import type { OrderStatusModelInterface } from "./order-status-model-interface";
import { ORDER_STATUS } from "./order-status-names";
import { trackingSteps } from "./tracking-steps";

const { CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED } = ORDER_STATUS;

/** The data of the tracking page: a placed order's check and its restaurant. */
export class OrderStatusModel implements OrderStatusModelInterface {
  @observableRef accessor _checkSummary: CheckSummary | null | undefined;
  @observableRef accessor _restaurant: RestaurantDetails | null | undefined;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observable accessor _isCheckSummaryLoading = false;

  @action setCheckSummaryData(check?: CheckSummary | null) {
    this._checkSummary = check;
  }
  @action setRestaurantData(restaurant?: RestaurantDetails | null) {
    this._restaurant = restaurant;
  }
  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }
  @action setSessionDetails(session?: SessionDetails | null) {
    this._sessionDetails = session ?? null;
  }
  @action setIsCheckSummaryLoading(isLoading: boolean) {
    this._isCheckSummaryLoading = isLoading;
  }

  private get summary() {
    return this._checkSummary?.orderSummary;
  }
  /** The time of the response. */
  private get respondedAt() {
    const time = this._checkSummary?.header?.timeStamp;
    return time ? moment(time, moment.ISO_8601) : null;
  }

  get isCheckSummaryLoading() {
    return this._isCheckSummaryLoading;
  }
  get checkSummaryLastUpdated() {
    return this.respondedAt?.format("LT");
  }

  // Progress

  get isOrderCheckOpen() {
    const status = this.summary?.orderStatus;
    return status === CHECK_OPEN || status === OPEN;
  }
  get isOrderFiredToKitched() {
    return this.summary?.orderStatus === FIREDTOKITCHEN;
  }
  get isOrderPrepared() {
    return this.summary?.orderStatus === PREPARED;
  }
  get isOrderCheckClosed() {
    return isPickedUp(this.summary?.orderStatus);
  }
  get isOrderCancelled() {
    return isCancelled(this.summary?.orderStatus);
  }
  get orderTrackingStatusStates() {
    return trackingSteps(this);
  }
  /** False if the brand has one fixed text for the third step. */
  get isDynamicVerbiageEnabled() {
    return !(hasText("label.ot_status.3") && hasText("text.ot_status.3"));
  }

  // The order

  @computed get orderId() {
    const number = orderNumber(this.summary, "KV");
    return number ? `Order #${number}` : `Check # ${this.summary?.checkNumber ?? ""}`;
  }
  @computed get amount() {
    const { tipAmount, totalAmount } = this.summary ?? {};
    const { currentConceptCode } = this._appAttributes ?? {};
    const format = new BrandRules(currentConceptCode).pricingFormat();
    return getFormattedPriceByBrand(sumOfAmounts(tipAmount, totalAmount), format);
  }
  get tokenID() {
    return this.summary?.tokenID;
  }
  get checkHasNoPayment() {
    return this.summary?.isPaymentRequired;
  }
  get isPayNowButtonEnabled() {
    return Boolean(this._restaurant?.features?.payNowEnable && this.checkHasNoPayment);
  }

  // The restaurant

  get restaurantName() {
    return this._restaurant?.restaurantName;
  }
  get restaurantPhoneNumber() {
    const phones = this._restaurant?.contactDetail?.phoneDetail;
    return formatPhoneNumber(phoneOfType(phones, "Primary")?.phoneNumber);
  }

  // The pickup

  /**
   * The pickup time in the restaurant's time zone, such as "Today, 6:00 PM" or "May 9ᵗʰ, 6:00 PM".
   */
  get pickUpTime() {
    const stamp = this.summary?.pickUpTimestamp;
    if (!stamp) return "-:-";
    const pickup = moment.parseZone(stamp, moment.ISO_8601);
    const isToday = pickup.clone().local().isSame(Date.now(), "day");
    if (isToday) return pickup.format("[Today], h:mm A");
    return getDateInSuperScriptForm(pickup.format("MMM Do, h:mm A"));
  }
  get isPickUpTimePassed() {
    const pickup = pickupInstant(this._checkSummary);
    return Boolean(pickup && this.respondedAt?.isSameOrAfter(pickup));
  }
  get timeMessageForPackingInProgress() {
    if (this.isPickUpTimePassed) return t("text.ot_status.3h2", "See you shortly.");
    const time = pickupInstant(this._checkSummary)?.format("h:mm A") ?? "";
    return t("text.ot_status.3h1", `See you at ${time}.`, [time]);
  }

  // Curbside check-in

  @computed get isCurbsideTogo() {
    const isOffered = this._restaurant?.features?.curbSideTogoEnabled;
    return Boolean(isOffered && isBroughtToCar(this.summary));
  }
  get vehicleInformation() {
    return this.summary?.vehicleInformation;
  }
  get parkingSpot() {
    return this.summary?.ParkingSpot;
  }
  get isCheckInAvailable() {
    return this.summary?.checkInAvailable;
  }
  get isCheckInAvailableByTimeCondition() {
    const opening = this.summary?.checkInAvailableAfter;
    return Boolean(
      opening && this.respondedAt?.isSameOrAfter(moment.parseZone(opening, moment.ISO_8601)),
    );
  }
  /** How many minutes before the pickup time the check-in opens. */
  get checkInAvailableAfter() {
    return checkInLead(this.summary);
  }
  get isGuestCheckedIn() {
    return Boolean(this.summary?.guestCheckedIn);
  }
  get isCheckedIn() {
    return Boolean(this.summary?.checkInDateTime);
  }

  // Automatic refresh

  get orderTrackingTimeCounter() {
    return isSwitchedOn(this._appAttributes?.configs?.orderTrackingTimeCounter);
  }
  /** The seconds between two automatic refreshes. */
  get orderTracingCounterThreshold() {
    return Number(this._appAttributes?.configs?.orderTracingCounterThreshold) || 30;
  }
}
