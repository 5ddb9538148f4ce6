import { action, computed, observableRef } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { paymentDetails } from "vornix/api/services/payment-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { sisterClubs } from "vornix/core/account/sister-clubs";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { scheduledEstimate, soonestEstimate } from "vornix/features/delivery/time-estimate";
import { BrandRules } from "vornix/foundation/brand-rules";
import type { DateValue } from "vornix/foundation/dates";
import { decodeOrderType, ORDER_TYPES } from "vornix/foundation/order-types";
import { formatPriceOC } from "vornix/foundation/prices";
import { isSwitchedOn } from "vornix/foundation/switches";
import { nowOnRestaurantClock, type RestaurantClock } from "vornix/foundation/time-zones";
import { marketingCards, pickupSteps } from "./brand-cards";
import { clockTime, dayText, dayTextForPhone } from "./day-texts";
import { instructionLines } from "./instruction-lines";
import type { OrderConfirmationModelInterface } from "./order-confirmation-model-interface";
import * as views from "./order-views";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, TOGO_DELIVERY } = ORDER_TYPES;

const thanksPictures: Record<number, string | undefined> = {
  [CATERING_DELIVERY]: "confirmation_thanksfororder_catering_delivery",
  [TOGO_PICKUP]: "confirmation_thanksfororder_togo_pickup",
  [CATERING_PICKUP]: "confirmation_thanksfororder_catering_pickup",
};

/**
 * The data of the confirmation page: the placed order and the brand's settings. Getters with a day
 * such as "Today" aren't cached, because they depend on the clock.
 */
export class OrderConfirmationModel implements OrderConfirmationModelInterface {
  @observableRef accessor _lastOrderData: LastOrder | null = null;
  @observableRef accessor _cartItems: CartItemRow[] = [];
  @observableRef accessor _appAttributes: AppAttributes | null = null;
  @observableRef accessor _restaurantDetail: RestaurantDetails | null = null;
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor restaurantClock: RestaurantClock | undefined;

  @action setLastOrderData(placed: LastOrder | null) {
    this._lastOrderData = placed;
  }
  @action setCartItems(rows: CartItemRow[]) {
    this._cartItems = rows;
  }
  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes ?? null;
  }
  @action setRestaurantDetailData(restaurant?: RestaurantDetails | null) {
    this._restaurantDetail = restaurant ?? null;
  }
  @action setSessionDetails(session?: SessionDetails | null) {
    this._sessionDetails = session ?? null;
    const clock = session?.restaurantDetails;
    if (clock && this.isOfOrder(clock)) this.restaurantClock = clock;
  }
  /** True unless the order is from another restaurant. */
  isOfOrder({ restaurantNumber }: { restaurantNumber?: string | number }) {
    const ordered = this.lastOrderData?.restaurantNum;
    return !ordered || String(ordered) === String(restaurantNumber);
  }

  @action resetModel() {
    this._appAttributes = null;
    this._lastOrderData = null;
    this._restaurantDetail = null;
    this._sessionDetails = null;
    this.restaurantClock = undefined;
    this._cartItems = [];
  }

  // The order

  get completeLastOrder() {
    return this._lastOrderData;
  }
  get lastOrderData() {
    return this._lastOrderData?.order;
  }
  get cartItems() {
    return this._cartItems;
  }
  @computed get itemsTotalQuantity() {
    const items = this.lastOrderData?.commerceItems ?? [];
    return items.reduce((sum, { quantity }) => sum + quantity, 0);
  }
  @computed get pickupDetails() {
    return views.pickupDetails(this.lastOrderData);
  }
  get orderInfo() {
    return views.orderInfo(this.lastOrderData);
  }
  @computed get priceInfo() {
    return views.priceInfo(this.lastOrderData);
  }
  @computed get getPaymentDetails() {
    return paymentDetails(this.lastOrderData?.paymentGroup);
  }
  @computed get togoDeliveryDetails() {
    return views.togoDeliveryDetails(this.lastOrderData);
  }
  get deliveryAddress() {
    const { deliveryDate, deliveryTime } = this.lastOrderData ?? {};
    const time = clockTime(deliveryDate, deliveryTime);
    return {
      ...views.cateringAddress(this.lastOrderData),
      deliveryTime: time ? this.getFormatedDateInOC(time) : undefined,
    };
  }
  get addressDetails() {
    const { pickupDate, pickupTime } = this.lastOrderData ?? {};
    const time = clockTime(pickupDate, pickupTime);
    return {
      ...views.restaurantAddress(this.lastOrderData),
      pickupTime: time ? this.getFormatedDateInOC(time) : undefined,
      pickupTimeForMobile: time ? this.getFormatedDateInOCForMobile(time) : undefined,
    };
  }
  get deliveryRestPhoneNumber() {
    return views.restaurantPhone(this.lastOrderData);
  }
  /** The token for tracking the order. */
  get posCheckReference() {
    return this.lastOrderData?.checkReferencePOS;
  }

  /** A delivery's estimated arrival, such as "30-45 Minutes" or "May 1 at 5:30 PM". */
  get timeEstimate(): string | null {
    const { quote, scheduledSelected, deliveryDropOffDateTime } =
      this.lastOrderData?.shippingGroup ?? {};
    if (!quote) return null;
    if (!scheduledSelected) return soonestEstimate(quote, this.configs).message;
    if (!deliveryDropOffDateTime) return null;
    const dropOff = { ...quote, dropOffEta: deliveryDropOffDateTime };
    return scheduledEstimate(dropOff, this.restaurantClock).message;
  }

  decodeSpecialInstructions() {
    return { items: instructionLines(this.lastOrderData) };
  }

  getShareTextDetails() {
    const { orderNumber, name, orderType } = this.orderInfo;
    const restaurantDetails = this.addressDetails;
    return {
      orderNumber,
      name,
      restaurantDetails,
      orderTotal: this.showFormattedPrice(this.priceInfo.orderTotal),
      orderType: orderType === undefined ? null : decodeOrderType(orderType),
      pickupDetails: this.pickupDetails,
      restaurantPhone: restaurantDetails.restPhone,
    };
  }

  // The restaurant

  get isOrderTrackingEnabled() {
    const type = this.lastOrderData?.orderType;
    const isDelivered = type === CATERING_DELIVERY || type === TOGO_DELIVERY;
    return !isDelivered && Boolean(this._restaurantDetail?.features?.orderTrackingEnabled);
  }
  get isCurbsideTogo() {
    return this._restaurantDetail?.features?.curbSideTogoEnabled;
  }
  get isCurbsideNotificationEnabled() {
    return this.isCurbsideTogo;
  }

  // The brand's settings

  private get configs(): Partial<AppAttributes["configs"]> {
    return this._appAttributes?.configs ?? {};
  }

  get thanksForYourOrderImageURL() {
    const setting = thanksPictures[this.lastOrderData?.orderType ?? -1];
    return (setting && this.configs[setting]) || "";
  }
  @computed get marketingSectionData() {
    const { orderconf_ext_delivery_marketing_data, orderconf_marketing_data } = this.configs;
    const isToGoDelivery = this.lastOrderData?.orderType === TOGO_DELIVERY;
    return marketingCards(
      isToGoDelivery ? orderconf_ext_delivery_marketing_data : orderconf_marketing_data,
    );
  }
  get pickupMyOrderDetails() {
    return pickupSteps(this.configs);
  }

  get showTakeSurvey() {
    return isSwitchedOn(this.configs.enableSurveyField);
  }
  get deliverySurveyMbUrl() {
    return this.configs.deliverySurveyMbUrl;
  }
  get deliverySurveyDeskUrl() {
    return this.configs.deliverySurveyDeskUrl;
  }
  get cateringSurveyMbUrl() {
    return this.configs.cateringSurveyMbUrl;
  }
  get cateringSurveyDeskUrl() {
    return this.configs.cateringSurveyDeskUrl;
  }
  get togoSurveyMbUrl() {
    return this.configs.togoSurveyMbUrl;
  }
  get togoSurveyDeskUrl() {
    return this.configs.togoSurveyDeskUrl;
  }
  get togoSurveyAppUrl() {
    return this.configs.togoSurveyAppUrl;
  }

  get showEclubField() {
    return isSwitchedOn(this.configs.enableEclubField);
  }
  get hideRestOfTheBrands() {
    return isSwitchedOn(this.configs.hideRestOfTheBrands);
  }
  get eclubExternalURL() {
    return this.configs.subscribeExternalUrl;
  }
  @computed get signUpSource() {
    const { "orderconf-signupsrc": desktop, "orderconf-m-signupsrc": mobile } = this.configs;
    return { desktop, mobile };
  }
  @computed get secondarySignupSources() {
    return sisterClubs(this.configs["orderconf-secondary-signup"]);
  }

  // Formats

  showFormattedPrice(value?: number | string | null) {
    const brandRules = new BrandRules(this._appAttributes?.currentConceptCode);
    return formatPriceOC(Number(value), brandRules.pricingFormat());
  }
  /** True if the brand's dates have no ordinal, as in "May 9". */
  hideSuperScript() {
    return this._appAttributes?.currentConceptCode?.toUpperCase() === "FW";
  }
  getFormatedDateInOC(time: DateValue, withTime = true) {
    return dayText(time, this.dateFormat(withTime));
  }
  getFormatedDateInOCForMobile(time: DateValue, withTime = true) {
    return dayTextForPhone(time, this.dateFormat(withTime));
  }
  private dateFormat(withTime: boolean) {
    const now = nowOnRestaurantClock(this.restaurantClock);
    return { now, withTime, withOrdinal: !this.hideSuperScript() };
  }
}
