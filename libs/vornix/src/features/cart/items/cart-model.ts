import { action, computed, observable, observableRef } from "mobx";
import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { standInImage } from "vornix/features/menu/listing/menu-images";
import { toBoolean } from "vornix/foundation/conversions";
import { ORDER_TYPES, resolveOrderType } from "vornix/foundation/order-types";
import type { CartModelInterface } from "./cart-model-interface";
import { type CartItemRow, cartRow } from "./cart-rows";
import { CartScreenState } from "./cart-screen-state";

const { TOGO_PICKUP, GIFT_CARD, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } =
  ORDER_TYPES;

/** The guest's cart: its items and amounts, and the limits for the order's type. */
export class CartModel extends CartScreenState implements CartModelInterface {
  @observableRef accessor _cart: CommerceOrder | null | undefined;
  @observableRef accessor _currentItemAddedToCart: CommerceItem[] | null | undefined;
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;
  @observableRef accessor _restaurantDetail: RestaurantDetails | null | undefined;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observable accessor _orderTypeValue: number | null | undefined;
  /** Set when the cart is cleared. The session's item count is then outdated. */
  @observable private accessor isCleared = false;

  @action setCartData(order?: CommerceOrder | null) {
    this._cart = order;
    this.isCleared = !order;
  }

  @action setCurrentItemAddedToCart(items?: CommerceItem[] | null) {
    this._currentItemAddedToCart = items;
  }

  @action setSessionDetails(details?: SessionDetails | null) {
    if (details !== this._sessionDetails) this.isCleared = false;
    const orderId = details?.orderContext?.orderId;
    const isOther = orderId && orderId !== this._sessionDetails?.orderContext?.orderId;
    // The new session may belong to another order, whose cart hasn't loaded yet.
    if (isOther && orderId !== this.orderId) this._cart = null;
    this._sessionDetails = details;
  }

  @action setRestaurantDetailData(restaurant?: RestaurantDetails | null) {
    this._restaurantDetail = restaurant;
  }

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setOrderTypeValue(type?: number | null) {
    this._orderTypeValue = type;
  }

  // The order and its items

  @computed get orderId() {
    return this._cart?.orderId;
  }

  @computed get orderType() {
    return resolveOrderType(this._orderTypeValue, this._sessionDetails);
  }

  @computed get cartItems(): CartItemRow[] {
    return this.getCartItemsFromCommerceItems(this._cart?.commerceItems);
  }

  getCartItemsFromCommerceItems(items?: CommerceItem[] | null): CartItemRow[] {
    return (items ?? []).map((item) => cartRow(item, this._appAttributes));
  }

  getImageUrl(url?: string | null) {
    return url || standInImage(this._appAttributes);
  }

  @computed get noOfCartItems(): number | undefined {
    if (this.isCleared) return 0;
    if (!this._cart || this.orderType === GIFT_CARD) {
      return this._sessionDetails?.orderContext?.itemCount;
    }
    return this.cartItems.reduce((count, { quantity }) => count + quantity, 0);
  }

  @computed get isOrderTypeGiftCard() {
    return this.orderType === GIFT_CARD && Boolean(this.noOfCartItems);
  }

  @computed get currentItemAddedToCart() {
    return this._currentItemAddedToCart?.map(({ productRef, quantity }) => ({
      imageUrl: productRef?.largeImageUrl,
      menuTitle: productRef?.displayName,
      quantity,
    }));
  }

  // Amounts

  /** NaN if there is no subtotal. Comparisons with limits are then false. */
  @computed get totalCartAmount(): number {
    return sumOfAmounts(Number.parseFloat(String(this._cart?.subTotalWithoutItemDiscount)));
  }

  @computed get checkoutButtonDisplayAmount(): number {
    return this.isCateringDelivery
      ? this.cateringDeliveryOrderTotalAmmountIncludingDeliveryFee
      : this.totalCartAmount;
  }

  @computed get _maxThresholdOrderAmount(): number | undefined {
    const session = this._sessionDetails;
    switch (this.orderType) {
      case TOGO_PICKUP:
        return session?.orderAmountThreshold;
      case CATERING_PICKUP:
        return session?.cateringPickupOrderAmountThreshold;
      case CATERING_DELIVERY:
        return this._restaurantDetail?.catDeliveryMaxOrderAmount;
      case ORDER_AHEAD:
        return session?.orderAheadOrderAmountThreshold;
      case TOGO_DELIVERY:
        return this.extDeliveryScheduledEnabled
          ? session?.externalDeliveryOrderAmountThreshold
          : session?.orderAmountThreshold;
      default:
        return undefined;
    }
  }

  // Catering deliveries

  private get isCateringDelivery() {
    return this.orderType === CATERING_DELIVERY;
  }

  @computed get minDeliveryAmmount() {
    return this._sessionDetails?.cateringDeliveryMinOrderAmountThreshold ?? 0;
  }

  @computed get maxDeliveryAmmount() {
    return this._sessionDetails?.cateringDeliveryOrderAmountThreshold ?? 0;
  }

  @computed get isCheckoutEnabled() {
    return !(this.isCateringDelivery && this.totalCartAmount > this.maxDeliveryAmmount);
  }

  @computed get isOrderQualifiedForCateringDelivery() {
    const hasItems = this.cartItems.length > 0;
    return this.isCateringDelivery && hasItems && this.minDeliveryAmmount <= this.totalCartAmount;
  }

  @computed get deliveryOrderCartHeaderMessage() {
    const missing = this.minDeliveryAmmount - this.totalCartAmount;
    if (!this.isCateringDelivery || this.cartItems.length === 0 || Number.isNaN(missing))
      return undefined;
    return missing > 0
      ? `$${missing.toFixed(2)} of items needed to qualify for delivery`
      : "Your order qualifies for delivery";
  }

  @computed get deliveryCartMessage() {
    if (!this.isCateringDelivery || this.cartItems.length > 0) return undefined;
    return `Minimum of $${this.minDeliveryAmmount}. 10% delivery fee of upto $500, then $5 for every dollar thereafter`;
  }

  get catertingDeliveryOrderDeliveryFee() {
    return this._cart?.deliveryFee ?? 0;
  }

  get cateringDeliverycostPerPerson() {
    return this._cart?.costPerPerson ?? 0;
  }

  get cateringDeliveryOrderTotalAmmountIncludingDeliveryFee() {
    return this._cart?.priceInfo?.total ?? 0;
  }

  // Settings

  private get configs() {
    return this._appAttributes?.configs;
  }

  get maximumNumberOfGuests() {
    return Number(this.configs?.maximumNumberOfGuests || 99);
  }

  /** The names of the courses, by code. */
  get courseOptionsType() {
    return this._appAttributes?.courseOptions;
  }

  get emptyCartSwitchGiftCardsUrl() {
    return this.configs?.emptyCartSwitchGiftCardsUrl;
  }

  get extDeliveryScheduledEnabled() {
    return toBoolean(this.configs?.extDeliveryScheduledEnabled, false);
  }
}
