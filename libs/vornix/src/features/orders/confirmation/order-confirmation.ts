import { reaction, runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceItem } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { CartModel } from "vornix/features/cart/items/cart-model";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { PlatformType } from "vornix/foundation/platform-type";
import { joinEclub } from "./join-eclub";
import { keepForCheckIn, keepForReorder } from "./keep-order";
import type { OrderConfirmationInterface } from "./order-confirmation-interface";
import { OrderConfirmationModel } from "./order-confirmation-model";
import { shareText } from "./share-text";
import { showOrder } from "./show-order";

declare module "vornix/core/page-stores" {
  interface PageStores {
    orderConfirmation: OrderConfirmation;
  }
}

/** The store of the confirmation page. */
export class OrderConfirmation extends Base implements Store, OrderConfirmationInterface {
  readonly orderConfirmationModel = new OrderConfirmationModel();
  /** Turns the order's items into rows. */
  readonly cartModel = new CartModel();
  readonly breadSticksModel = new BreadSticksModel();
  readonly analyticsModel: AnalyticsModel;

  readonly loads = new LatestRequest();
  /** The id of the last order that was reported as a purchase. */
  countedOrder: string | undefined;

  constructor(readonly rootStore: Root) {
    super();
    this.analyticsModel = rootStore.user.analyticsModel;
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  // Life cycle

  setupReactions() {
    const { rootStore } = this;
    this.installReactions([
      reaction(
        () => rootStore.restaurant?.detail,
        () => this.followRestaurant(),
      ),
      reaction(
        () => rootStore.user.sessionDetails,
        (session) => this._processSessionDetails(session),
      ),
    ]);
  }

  async init() {
    this.feedModels();
  }

  async refresh() {}
  async reset() {}

  /**
   * Fills the models from the other stores. Call this again after
   * `orderConfirmationModel.resetModel()`, which removes this data.
   */
  feedModels() {
    const { common, user } = this.rootStore;
    this._processSessionDetails(user.sessionDetails);
    this._processAppAttributes(common.appAttributes);
    this.followRestaurant();
  }

  get _sessionDetails() {
    return this.orderConfirmationModel._sessionDetails;
  }
  get _restuarantDetails() {
    return this.orderConfirmationModel._restaurantDetail;
  }

  _processSessionDetails(session?: SessionDetails | null) {
    this.cartModel.setSessionDetails(session);
    this.orderConfirmationModel.setSessionDetails(session);
  }

  _processAppAttributes(attributes?: AppAttributes | null) {
    this.cartModel.setAppAttributesData(attributes);
    this.orderConfirmationModel.setAppAttributes(attributes);
  }

  private followRestaurant() {
    const detail = this.rootStore.restaurant?.detail ?? null;
    if (detail && !this.orderConfirmationModel.isOfOrder(detail)) return;
    runInAction(() => {
      this.analyticsModel.setRestaurantDetailData(detail);
      this.orderConfirmationModel.setRestaurantDetailData(detail);
    });
  }

  // The order

  /** Opens the menu if there is no such order. Rejects if the order can't be loaded. */
  getLastOrderData = (orderId?: string | null) => showOrder(this, orderId);

  setCartItems(items?: CommerceItem[] | null) {
    const rows = this.cartModel.getCartItemsFromCommerceItems(items);
    this.orderConfirmationModel.setCartItems(rows);
  }

  processLastOrderObject() {
    return this.orderConfirmationModel.completeLastOrder;
  }

  saveOrderDataInLocalStorage = () => keepForReorder(this);
  checkAndSaveCurbsideOrderDataInLocalStorage = () => keepForCheckIn(this);

  async redirectToMenuPage() {
    const { platformUtil } = this.rootStore;
    if (this.isApp) platformUtil.navigateToRoute("/menu");
    else {
      this.rootStore.refreshInProgress = true;
      platformUtil.redirectToURL("/menu");
    }
  }

  get shareText() {
    if (!this.orderConfirmationModel.lastOrderData) return "";
    const brand = this.rootStore.common.appAttributes?.concept?.conceptCodeDesc;
    return shareText(this.orderConfirmationModel, brand);
  }

  setJoinEClub = oneAtATime((email: string, signUpSource?: string, clubs?: string[]) => {
    const source = signUpSource ?? "KORVEL";
    return joinEclub(this.rootStore, { email, signUpSource: source, clubs: clubs ?? [] });
  });

  // Analytics

  orderConfirmEvent(...order: Parameters<AnalyticsModel["dispatchOrderConfirmation"]>) {
    this.analyticsModel.dispatchOrderConfirmation(...order);
  }
  orderConfirmationTakeSurveyEvent(data: object) {
    this.analyticsModel.dispatchOrderConfirmationTakeSurvey(data);
  }
}
