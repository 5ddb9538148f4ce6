import { action, computed, observableRef } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { paymentDetails } from "vornix/api/services/payment-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { sisterClubs } from "vornix/core/account/sister-clubs";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { BrandRules } from "vornix/foundation/brand-rules";
import { readPoint, zipDeterminer } from "vornix/foundation/location";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { formatPriceOC } from "vornix/foundation/prices";
import { priceInfo, restaurantPhone } from "../confirmation/order-views";
import type { DineInConfirmationModelInterface } from "./dine-in-confirmation-model-interface";

/** The data of a dine-in order placed ahead, in the checkout and in the confirmation. */
export class DineInConfirmationModel implements DineInConfirmationModelInterface {
  @observableRef accessor _lastOrderData: LastOrder | null = null;
  @observableRef accessor _restaurantDetails: RestaurantDetails | null = null;
  @observableRef accessor _cartItems: CartItemRow[] = [];
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @action setLastOrderData(placed: LastOrder | null) {
    this._lastOrderData = placed;
  }
  @action setRestaurantDetailData(restaurant: RestaurantDetails | null) {
    this._restaurantDetails = restaurant;
  }
  @action setCartItems(rows: CartItemRow[]) {
    this._cartItems = rows;
  }
  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  private get order() {
    return this._lastOrderData?.order;
  }
  private get guest() {
    return this.order?.shippingGroup;
  }

  get cartItems() {
    return this._cartItems;
  }
  @computed get priceInfo() {
    const { tax, gratuity, subtotal, orderTotal, couponDiscount } = priceInfo(this.order);
    return { tax, gratuity, subtotal, orderTotal, couponDiscount };
  }
  @computed get paymentDetails() {
    return paymentDetails(this.order?.paymentGroup);
  }
  get userOrderId() {
    return this.order?.orderId;
  }
  get userSpecialInstructions() {
    return this.order?.specialInstruction;
  }

  get userEmail() {
    return this.guest?.emailId;
  }
  get userPhoneNumber() {
    return formatPhoneNumber(this.guest?.phoneNumber ?? "");
  }
  get userFullName() {
    return `${this.guest?.firstName ?? ""} ${this.guest?.lastName ?? ""}`;
  }

  get preferredRestaurantId() {
    return this._restaurantDetails?.atgRestaurantId;
  }
  /** The restaurant's name, address and position. */
  @computed get location() {
    const { restaurantName, restaurantAddres } = this.order ?? {};
    const { street1, street2, city, stateCode, zipCode, country, coordinates } =
      restaurantAddres?.address ?? {};
    const { latitude, longitude } = readPoint(coordinates);
    return {
      restaurantName: restaurantName ?? "",
      address1: street1 ?? "",
      address2: street2 ?? "",
      city: city ?? "",
      state: stateCode ?? "",
      zip: zipDeterminer({ zipCode, country }) ?? "",
      phoneNumber: restaurantPhone(this.order) ?? "",
      lat: latitude || null,
      lng: longitude || null,
    };
  }

  @computed get signUpSource() {
    const { "orderconf-signupsrc": desktop, "orderconf-m-signupsrc": mobile } =
      this._appAttributes?.configs ?? {};
    return { desktop, mobile };
  }
  @computed get secondarySignupSources() {
    return sisterClubs(this._appAttributes?.configs?.["orderconf-secondary-signup"]);
  }

  formatPriceOC(amount: number) {
    const brandRules = new BrandRules(this._appAttributes?.currentConceptCode);
    return formatPriceOC(amount, brandRules.pricingFormat());
  }
  showFormattedPrice(value?: number | string | null) {
    return this.formatPriceOC(Number(value));
  }
}
