import { reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import type { OrderStatusInterface } from "./order-status-interface";
import { OrderStatusModel } from "./order-status-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    orderStatus: OrderStatus;
  }
}

/** The store of the tracking page. It loads a placed order by its token. */
export class OrderStatus extends Base implements Store, OrderStatusInterface {
  readonly orderStatusModel = new OrderStatusModel();

  private readonly loads = new LatestRequest();
  /** The token with which the page was opened. */
  private openedToken: string | null = null;
  /**
   * Set once a dialog has reported the cancellation, so that automatic refreshes don't report it
   * again.
   */
  private isCancellationShown = false;

  constructor(readonly rootStore: Root) {
    super();
  }

  // Life cycle

  setupReactions() {
    this.installReactions([
      reaction(
        () => this.rootStore.common.appAttributes,
        (attributes) => this._processAppAttributes(attributes),
      ),
      reaction(
        () => this.rootStore.user.sessionDetails,
        (session) => this._processSessionDetails(session),
      ),
    ]);
  }

  async init() {
    const { common, user } = this.rootStore;
    this._processAppAttributes(common.appAttributes);
    this._processSessionDetails(user.sessionDetails);
  }

  async refresh() {}
  async reset() {}
  async logoutReset() {}

  get appMessages() {
    return this.rootStore.appMessages;
  }
  get analyticsModel() {
    return this.rootStore.user.analyticsModel;
  }

  get _sessionDetails() {
    return this.orderStatusModel._sessionDetails;
  }
  get _appAttributes() {
    return this.orderStatusModel._appAttributes;
  }

  _processAppAttributes(attributes?: AppAttributes | null) {
    this.orderStatusModel.setAppAttributesData(attributes);
  }
  _processSessionDetails(session?: SessionDetails | null) {
    this.orderStatusModel.setSessionDetails(session);
  }

  // The order

  /**
   * Loads an order by its token, or refreshes the open one with `isRefresh`. `isQuiet` is for
   * automatic refreshes.
   */
  async loadCheck(token?: string | null, isRefresh = false, isQuiet = false) {
    const { orderStatusModel: model } = this;
    const isNewest = this.loads.start();
    const wanted = token || (isRefresh ? this.openedToken : null);
    if (!isRefresh) this.open(token);
    if (!wanted) {
      model.setIsCheckSummaryLoading(false);
      return this.showFailure();
    }
    model.setIsCheckSummaryLoading(true);
    const [failure, check] = await handle(
      ApiServices.Curbside.getCheckSummary(wanted, undefined, isQuiet),
    );
    if (!isNewest()) return;
    if (check?.orderSummary) {
      model.setCheckSummaryData(check);
      const { locationNumber } = check.orderSummary;
      if (!isRefresh || !model._restaurant) await this.loadRestaurant(locationNumber, isNewest);
      if (!isNewest()) return;
    }
    model.setIsCheckSummaryLoading(false);
    if (failure || !check?.orderSummary) {
      if (!isQuiet) this.showFailure();
    } else if (model.isOrderCancelled && !(isQuiet && this.isCancellationShown)) {
      this.isCancellationShown = true;
      this.showDialog("Your order was Cancelled");
    }
  }

  /** Removes the previous order, so that it isn't shown if the new one fails to load. */
  private open(token?: string | null) {
    const { orderStatusModel: model } = this;
    if (token !== this.openedToken && token !== model.tokenID) {
      runInAction(() => {
        model.setCheckSummaryData(null);
        model.setRestaurantData(null);
      });
    }
    this.openedToken = token ?? null;
    this.isCancellationShown = false;
  }

  private async loadRestaurant(number: string | undefined, isNewest: () => boolean) {
    const [, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(number ?? ""),
    );
    if (!restaurant || !isNewest()) return;
    this.analyticsModel.setRestaurantDetailData(restaurant);
    this.orderStatusModel.setRestaurantData(restaurant);
  }

  private showFailure() {
    const text = "We can't show your order now. Please try again, or call the restaurant.";
    this.showDialog("Something went wrong", text);
  }

  private showDialog(title: string, text = "") {
    const okBtnOnClick = () => this._redirectToHome();
    const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick };
    this.appMessages.showError(title, text, null, options);
  }

  _redirectToHome() {
    const { platformUtil } = this.rootStore;
    if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) platformUtil.redirectToURL("/home");
  }
}
