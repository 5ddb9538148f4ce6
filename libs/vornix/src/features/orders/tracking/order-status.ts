import { observableRef, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { isCancelled } from "../check/check-summary";
import { OrderStatusModel } from "./order-status-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    orderStatus: OrderStatus;
  }
}

/** Follows a placed order, whose token the guest got with it. */
export class OrderStatus extends Base implements Store {
  readonly orderStatusModel = new OrderStatusModel();
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor _appAttributes: AppAttributes | null = null;

  private readonly loads = new LatestRequest();
  /** With which the page was opened. */
  private openedToken: string | null = null;

  constructor(readonly rootStore: Root) {
    super();
  }

  // Life cycle

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this._processAppAttributes(attributes),
      ),
      reaction(
        () => user.sessionDetails,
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

  _processAppAttributes(attributes?: AppAttributes | null) {
    runInAction(() => {
      this._appAttributes = attributes ?? null;
      this.orderStatusModel.setAppAttributesData(attributes);
    });
  }

  _processSessionDetails(session: SessionDetails | null) {
    runInAction(() => {
      this._sessionDetails = session;
      this.orderStatusModel.setSessionDetails(session);
    });
  }

  // The order

  /**
   * Opens an order by its token, or with `isRefresh` asks how it is by now. It never rejects: the
   * guest is told of a failure.
   */
  async loadCheck(token?: string | null, isRefresh = false) {
    const { orderStatusModel: model } = this;
    const isNewest = this.loads.start();
    const wanted = token || (isRefresh ? this.openedToken : null);
    if (!isRefresh) this.open(token);
    if (!wanted) {
      model.setIsCheckSummaryLoading(false);
      return this.tell("Something went wrong");
    }
    model.setIsCheckSummaryLoading(true);
    const [failure, check] = await handle(ApiServices.Curbside.getCheckSummary(wanted));
    if (!isNewest()) return;
    if (check?.orderSummary) {
      model.setCheckSummaryData(check);
      const { locationNumber } = check.orderSummary;
      if (!isRefresh || !model._restaurant) await this.loadRestaurant(locationNumber, isNewest);
      if (!isNewest()) return;
    }
    model.setIsCheckSummaryLoading(false);
    if (failure || !check?.orderSummary) this.tell("Something went wrong");
    else if (isCancelled(check.orderSummary.orderStatus)) this.tell("Your order was Cancelled");
  }

  /** Another order's check must not stand in for one that can't be had. */
  private open(token?: string | null) {
    const { orderStatusModel: model } = this;
    if (token !== this.openedToken && token !== model.tokenID) {
      runInAction(() => {
        model.setCheckSummaryData(null);
        model.setRestaurantData(null);
      });
    }
    this.openedToken = token ?? null;
  }

  private async loadRestaurant(number: string | undefined, isNewest: () => boolean) {
    const [, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(number ?? ""),
    );
    if (!restaurant || !isNewest()) return;
    this.rootStore.user.analyticsModel.setRestaurantDetailData(restaurant);
    this.orderStatusModel.setRestaurantData(restaurant);
  }

  private tell(title: string) {
    const okBtnOnClick = () => this._redirectToHome();
    const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick };
    this.rootStore.appMessages.showError(title, "", null, options);
  }

  _redirectToHome() {
    const { platformUtil } = this.rootStore;
    if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) platformUtil.redirectToURL("/home");
  }
}
