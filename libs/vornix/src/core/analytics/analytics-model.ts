/*
 * Gathers session, cart, restaurant, page and order data through its setters and computes the
 * analytics records from them. `dataLayerJSON` combines these records, and MobX recalculates what
 * depends on a replaced source. Events take another path: they go to `send()` of the base class,
 * which is generated from the event table. The platform utility supplies the device information,
 * the login state and the kind of platform.
 */
import { action, computed, observable, observableRef, runInAction, toJS } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import { Logger } from "vornix/foundation/logger";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { actionWrite } from "../action-write";
import type { SessionId } from "../common/session-id";
import type { PlatformUtil } from "../platform-util";
import type { AnalyticsModelInterface } from "./analytics-model-interface";
import { cartRecord } from "./data-layer/cart-record";
import {
  type LocationSummary,
  locationRecord,
  locationSummary,
} from "./data-layer/location-record";
import { orderTypeText } from "./data-layer/order-type-text";
import { type DeviceInfo, type PageDetails, pageRecord } from "./data-layer/page-record";
import { type ItemOnScreen, productRecord } from "./data-layer/product-record";
import { publishedEvents } from "./data-layer/published-events";
import { transactionRecord } from "./data-layer/transaction-record";
import { userRecord } from "./data-layer/user-record";
import { event, senderOf } from "./events/event";
import { eventTable } from "./events/event-table";

/** Returns undefined if `build` throws, so that analytics can't break the app. */
function tryToBuild<T>(build: () => T): T | undefined {
  // The error is dropped without a log entry, so an undefined record is the only sign of it.
  try {
    return build();
  } catch {
    return undefined;
  }
}

/**
 * Collects the data for analytics in the data layer (`dataLayerJSON`), and sends events. Most
 * `dispatch…` methods are defined in the event table.
 */
export class AnalyticsModel extends senderOf(eventTable) implements AnalyticsModelInterface {
  /**
   * Most sources below are tracked by reference. Observers notice a new object from a setter, but
   * not a change inside the current one.
   */
  @observableRef accessor _sessionDetails: SessionDetails | undefined;
  @observableRef accessor _restaurantDetail: LocationSummary | undefined;
  @observableRef accessor _cart: CommerceOrder | undefined;
  /** The last known order number of the cart. */
  @observable accessor _orderNumber: string | undefined;
  @observableRef accessor _menuItemDetail: ItemOnScreen | undefined;
  @observableRef accessor _menuListMap: Record<string, { breadCrumbSlug?: string }> | undefined;
  @observableRef accessor _lastOrderDetails: LastOrder | undefined;
  @observableRef accessor _deliveryEstimate: unknown;
  @observableRef accessor _userDetails: UserProfile | undefined;
  @observableRef accessor _sessionIdData: SessionId | null | undefined;
  @observableRef accessor _pageAnalyticsDetails: PageDetails | undefined;
  @observableRef accessor _appAttributes: AppAttributes | undefined;
  @observableRef accessor _waitListData: object | undefined;
  @observableRef accessor _curbsideTransactionDetails: object | undefined;
  @observableRef accessor _curbsideDetails: object | undefined;
  @observable accessor _returnWindowDigData: boolean | undefined;
  @observable accessor _changeErrorPageNameWithoutRD: boolean | undefined;
  @observableRef accessor deviceInfo: DeviceInfo | undefined;
  /** If true, analytics treats the delivery forms as changes of a known delivery. */
  @observable accessor isEditDelivery = false;
  @observable accessor isDeliveryFormDirty = false;

  /**
   * Set once for each model, so every cart record gets the same start time, even after the cart is
   * replaced.
   */
  private readonly _loadedTime = new Date();

  constructor(platformUtil: PlatformUtil) {
    // Must come first: `fetchDeviceInfo()` uses `this.platformUtil`, and `this` doesn't exist
    // before the call of the base constructor.
    super(platformUtil);
    // A constructor can't wait, so `deviceInfo` stays undefined until the platform answers.
    // Without the `catch`, a failure would be an unhandled rejection.
    this.fetchDeviceInfo().catch(Logger.log);
  }

  /**
   * A part that guards itself, such as `cart`, becomes undefined alone. An error elsewhere in this
   * block makes the whole record undefined.
   */
  @computed get dataLayerJSON() {
    return tryToBuild(() => {
      const session = this._sessionDetails;
      const lastOrder = this._lastOrderDetails;
      // The first known type wins: the current cart, then the last order, then the session, and
      // pickup if none has one. `??` skips only null and undefined, so a type of 0 would count as
      // known.
      const orderType =
        this._cart?.orderType ??
        lastOrder?.order?.orderType ??
        session?.orderContext?.orderTypeValue ??
        ORDER_TYPES.TOGO_PICKUP;
      // The last order takes precedence even if its value is false: with false there and true in
      // the session, a delivery is "scheduled". If neither has a value, it is "scheduled" too.
      const isAsap = lastOrder?.asapSelected ?? session?.asapSelected;
      return {
        orderType: orderTypeText(orderType),
        togoDeliveryType:
          orderType === ORDER_TYPES.TOGO_DELIVERY ? (isAsap ? "asap" : "scheduled") : undefined,
        location: this.location,
        cart: this.cart,
        page: this.page,
        product: this.product,
        user: this.user,
        waitList: toJS(this._waitListData),
        transaction: this.transaction ?? toJS(this._curbsideTransactionDetails),
        totalBreadCount: this.transaction?.totalBreadCount,
        curbside: toJS(this._curbsideDetails),
        event: publishedEvents(),
      };
    });
  }

  /**
   * Without a restaurant there is no record; `summary &&` passes the undefined on.
   */
  @computed get location() {
    const summary = this._restaurantDetail;
    return tryToBuild(() => summary && locationRecord(summary, this._appAttributes));
  }

  /**
   * The order number comes from its own field and not from the cart, because it can be older than
   * the current cart object.
   */
  @computed get cart() {
    return tryToBuild(() =>
      cartRecord(this._cart, {
        orderNumber: this._orderNumber,
        startedAt: this._loadedTime,
        categoriesOf: this._getCategoriesBasedOnMenuProductId,
      }),
    );
  }

  @computed get page() {
    return tryToBuild(() =>
      pageRecord(this.platformUtil, {
        details: this._pageAnalyticsDetails,
        attributes: this._appAttributes,
        device: this.deviceInfo,
      }),
    );
  }

  @computed get product() {
    return tryToBuild(() =>
      productRecord(this.platformUtil, this._menuItemDetail, this._pageAnalyticsDetails),
    );
  }

  @computed get user() {
    const sessionID = this._sessionIdData?.sessionID;
    return userRecord(this._userDetails, { isLoggedIn: this.isLoggedIn, sessionID });
  }

  /** The record of the order whose confirmation was shown last. */
  @computed get transaction() {
    const order = this._lastOrderDetails?.order;
    // Until an order is set, this is undefined, and `dataLayerJSON` uses the curbside transaction
    // in its place.
    if (!order) return undefined;
    return transactionRecord(
      order,
      this._deliveryEstimate,
      this._getCategoriesBasedOnMenuProductId,
    );
  }

  /**
   * False until the session details arrive, and for a transient profile even if the platform
   * reports a login. Setting new session details causes a new check with the platform.
   */
  @computed get isLoggedIn() {
    const session = this._sessionDetails;
    if (!session || session.profile?.transient === true) return false;
    return this.platformUtil.isUserLoggedIn();
  }

  get userLoggedInStatus() {
    return this.user.profile.profileInfo.loginStatus;
  }

  get deliveryEstimate() {
    return this._deliveryEstimate;
  }

  get sessionIdData() {
    return this._sessionIdData;
  }

  getOrderTypeString(orderType?: number | null) {
    return orderTypeText(orderType);
  }

  /**
   * Replaces the whole map. The cart and the transaction look up categories in it, so they are
   * recalculated when a menu arrives after the cart.
   */
  @actionWrite set menuListMap(items: Record<string, { breadCrumbSlug?: string }>) {
    this._menuListMap = items;
  }

  @action setSessionDetails(details: SessionDetails) {
    this._sessionDetails = details;
  }

  /**
   * Keeps a summary, not the full record. A call without a restaurant leaves the last summary in
   * place.
   */
  @action setRestaurantDetailData(restaurant?: RestaurantRecord | null) {
    if (restaurant) this._restaurantDetail = locationSummary(restaurant);
  }

  /**
   * If a cart with the number "1001" is followed by one without a number, `_orderNumber` stays
   * "1001". The optional chaining also lets a missing order clear the cart without an error.
   */
  @action setCartData(order: CommerceOrder) {
    this._cart = order;
    if (order?.orderNumber) this._orderNumber = order.orderNumber;
  }

  @action setMenuItemDetailData(item: ItemOnScreen) {
    this._menuItemDetail = item;
  }

  @action setUserDetails(profile: UserProfile) {
    this._userDetails = profile;
  }

  @action setLastOrderDetails(lastOrder: LastOrder) {
    this._lastOrderDetails = lastOrder;
  }

  @action setDeliveryEstimate(estimate: unknown) {
    this._deliveryEstimate = estimate;
  }

  @action setWaitListData(waitList: object) {
    this._waitListData = waitList;
  }

  @action setPageAnalyticsDetails(details: PageDetails) {
    this._pageAnalyticsDetails = details;
  }

  @action setCurbsideTransaction(transaction: object) {
    this._curbsideTransactionDetails = transaction;
  }

  @action setCurbsideAnalyticsData(checkIn: object) {
    this._curbsideDetails = checkIn;
  }

  @action setAppAttributes(attributes: AppAttributes) {
    this._appAttributes = attributes;
  }

  @action setSessionIdData(data: SessionId | null) {
    this._sessionIdData = data;
  }

  // Only the group's own pages call the next two methods. Nothing reads the values.

  @action setReturnWindowDigData(isFromConfirmation: boolean) {
    this._returnWindowDigData = isFromConfirmation;
  }

  @action setChangeErrorPageNameWithoutRD(isSet: boolean) {
    this._changeErrorPageNameWithoutRD = isSet;
  }

  async fetchDeviceInfo() {
    const info = await this.platformUtil.getDeviceInfo();
    // Code after an `await` no longer belongs to the action that started it, so this write needs
    // its own.
    runInAction(() => {
      this.deviceInfo = info;
    });
  }

  /** Does nothing on web pages. */
  dispatchTrackableEventForApp(label: string) {
    if (this.platformUtil.PLATFORM_TYPE !== PlatformType.APP) return;
    // For the brand "mq" and the label "menu", the text is "mq|menu".
    this.send(event("generalClick", { dataLinkInfo: `${this.brand}|${label}` }));
  }

  /** Reports the choice in the dialog that offers delivery, such as "pickup". */
  dispatchDeliveryModalSelection(choice: string) {
    // For the brand "mq" and the choice "pickup", this gives "mq|menu|togo delivery modal|pickup
    // cta".
    const cta = `${this.brand}|menu|togo delivery modal|${choice} cta`;
    this.send(event("generalClick", { cta }));
  }

  /**
   * Empty until the attributes are set; a label sent before that starts with "|".
   */
  private get brand() {
    return this._appAttributes?.concept?.conceptCode?.toLowerCase() ?? "";
  }

  /**
   * An arrow function, because it is passed on as a callback and must keep its `this`. The slug
   * "menu/pasta" gives ["menu", "pasta"]; an unknown product, or a menu that isn't loaded yet,
   * gives undefined.
   */
  private readonly _getCategoriesBasedOnMenuProductId = (productId: string) =>
    this._menuListMap?.[productId]?.breadCrumbSlug?.split("/");
}
