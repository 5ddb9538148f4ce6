import { action, computed, observable, observableRef } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { type DateValue, formatAMPM } from "vornix/foundation/dates";
import { servicesNow } from "vornix/foundation/services-clock";
import { hasText, t } from "vornix/foundation/texts";
import { checkInLead, isBroughtToCar, orderNumber, pickupInstant } from "../check/check-summary";

/** True if the brand has a text for this block of the page. */
const isOffered = (key: string) => hasText(key) && t(key) !== "";

/** The check and the restaurant of a curbside order. */
export class CurbsideCheck {
  @observableRef accessor checkSummary: CheckSummary | null | undefined;
  @observableRef accessor restaurant: RestaurantDetails | null | undefined;
  @observableRef accessor appAttributes: AppAttributes | null | undefined;
  /** The token with which the check was loaded. */
  @observable accessor curbsideToken: string | null = null;
  /** The awaited order, as this phone has stored it. */
  @observableRef accessor orderSummary: LastOrder | null | undefined;

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this.appAttributes = attributes;
  }

  @action updateOrderStatus(orderStatus: string) {
    const { orderSummary, ...check } = this.checkSummary ?? {};
    this.checkSummary = { ...check, orderSummary: { ...orderSummary, orderStatus } };
  }

  @action resetModel() {
    this.checkSummary = null;
    this.curbsideToken = null;
  }

  protected get summary() {
    return this.checkSummary?.orderSummary;
  }

  // The order

  get orderStatus() {
    return this.summary?.orderStatus;
  }

  /** The order's token from the check. */
  get tokenId() {
    return this.summary?.tokenID;
  }

  get voskOrderID() {
    return orderNumber(this.summary, "VOSK");
  }

  @computed get orderID() {
    return orderNumber(this.summary, "KV") ?? this.voskOrderID?.toUpperCase() ?? null;
  }

  @computed get id() {
    const number = orderNumber(this.summary, "KV");
    if (number) return `Order #${number}`;
    return this.summary?.checkNumber ? `Check #${this.summary.checkNumber}` : null;
  }

  get orderType() {
    return orderNumber(this.summary, "KV") ? "online" : "offline";
  }

  /** The total with the tip, such as "22.50". */
  @computed get totalAmount() {
    return sumOfAmounts(this.summary?.totalAmount, this.summary?.tipAmount).toFixed(2);
  }

  // Check-in

  get checkInThresholdTime() {
    return checkInLead(this.summary);
  }

  /**
   * True if the check-in opens less than an hour before the pickup time, isn't done yet, and isn't
   * reported as unavailable.
   */
  @computed get isCheckInAvailable() {
    const { checkInAvailable, checkInDateTime } = this.summary ?? {};
    const lead = this.checkInThresholdTime;
    return lead > 0 && lead < 60 && checkInAvailable !== false && !checkInDateTime;
  }

  /** Whether to show the banner about the order. Not cached, because it depends on the clock. */
  get showCurbsideBanner() {
    const pickup = pickupInstant(this.checkSummary);
    if (!this.restaurant?.features?.curbSideTogoEnabled || !isBroughtToCar(this.summary)) {
      return false;
    }
    const now = servicesNow();
    const mayBeLate = this.isCheckInAvailable && this.summary?.checkInAvailable;
    return Boolean(pickup?.isSame(now, "day") && (pickup.isAfter(now) || mayBeLate));
  }

  /** The path of the check-in page on the group's web site. */
  get checkInURL() {
    const token = encodeURIComponent(this.curbsideToken ?? "");
    return `/customer-service/curbside-checkin/?tkn=${token}`;
  }

  // The restaurant

  get maxParkingSpotNumber() {
    return this.restaurant?.numParkingSpots;
  }
  get isNumParkingSpotsAvailable() {
    return Number(this.maxParkingSpotNumber) > 0;
  }
  get zipCodeFormatted() {
    return this.restaurant?.contactDetail?.address?.zipCode;
  }
  get isOrderTrackingEnabled() {
    return this.restaurant?.features?.orderTrackingEnabled ?? false;
  }

  // The brand

  get brandName() {
    return this.appAttributes?.concept?.conceptCode?.toLowerCase();
  }
  get vehicleTypes() {
    return this.appAttributes?.carTypeList;
  }
  get vehicleColors() {
    return this.appAttributes?.carColorList;
  }
  get maxCharacterLimitForDesc() {
    return Number(this.appAttributes?.configs?.curbsideInstructionsMaxLength) || 250;
  }
  get eClubUrl() {
    return this.appAttributes?.configs?.eclubUrl;
  }
  get curbsideSurveyUrl() {
    return this.appAttributes?.configs?.curbsideSurveyUrl;
  }
  get isEclubAvailable() {
    return isOffered("text.curbside_eclub");
  }
  get isSurveyAvailable() {
    return isOffered("text.curbside_survey");
  }
  get isPromoRichTextAvailable() {
    return isOffered("text.curbside_promo");
  }

  /** The order in the format of analytics. */
  @computed get curbsideTransaction() {
    const pickup = this.summary?.pickUpDateTime as DateValue | undefined;
    return {
      transactionID: this.orderID,
      transactionStatus: "SUBMITTED",
      transactionType: this.orderType,
      attributes: { pickupDate: pickup, pickupTime: pickup && formatAMPM(pickup) },
      total: { priceTotal: this.totalAmount },
    };
  }
}
