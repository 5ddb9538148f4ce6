import { observable, reaction } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { readJson } from "vornix/foundation/guards/read-json";
import { readAwaitedOrder } from "../check/awaited-order";
import { checkIn } from "./check-in";
import * as events from "./check-in-events";
import type { CurbsideInterface } from "./curbside-interface";
import { CurbsideModel } from "./curbside-model";
import { loadCheck } from "./load-check";

declare module "vornix/core/page-stores" {
  interface PageStores {
    curbside: Curbside;
  }
}

const isOrder = (value: unknown): value is LastOrder => typeof value === "object";

/**
 * The store of the curbside check-in. It loads the check of the awaited order or, while a check-in
 * page is open, of that page's order.
 */
export class Curbside extends Base implements Store, CurbsideInterface {
  readonly curbsideModel: CurbsideModel;
  readonly analyticsModel: AnalyticsModel;
  /** The server's time of the last check-in. */
  @observable accessor curbsideCheckInTime: string | null = null;

  /** The token of the open check-in page. Null if none is open. */
  private page: { token: string | null | undefined } | null = null;
  private readonly checks = new LatestRequest();
  private newestCheck = Promise.resolve();
  private newestToken: string | null | undefined;
  private readonly awaitedOrders = new LatestRequest();

  constructor(readonly rootStore: Root) {
    super();
    this.curbsideModel = new CurbsideModel(rootStore.appMessages);
    this.analyticsModel = rootStore.user.analyticsModel;
  }

  // Life cycle

  setupReactions() {
    const { common } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this.curbsideModel.setAppAttributesData(attributes),
      ),
    ]);
  }

  async init() {
    this.curbsideModel.setAppAttributesData(this.rootStore.common.appAttributes);
    await this.fetchCurbsideCheckSummary();
  }

  async refresh() {}
  async reset() {}

  whenAppActive() {
    return this.fetchCurbsideCheckSummary();
  }

  // The check

  /** Loads an order's check and its restaurant. */
  loadCheck(token?: string | null) {
    return this.load(token);
  }

  /**
   * Loads the order of the check-in page. Until `closePage`, the awaited order doesn't replace this
   * one.
   */
  openPage(token?: string | null) {
    this.page = { token };
    return this.load(token);
  }

  closePage() {
    this.page = null;
    return this.fetchCurbsideCheckSummary();
  }

  private async load(token?: string | null, isRefresh = false) {
    let check = loadCheck(this, token, { isNewest: this.checks.start(), isRefresh });
    this.newestCheck = check;
    this.newestToken = token;
    await check;
    while (check !== this.newestCheck) {
      check = this.newestCheck;
      await check;
    }
  }

  /** True if this order's check was the last one requested. */
  isCurrent(token: string | null) {
    return this.newestToken === token;
  }

  /** Ignores pending responses, which would undo the check-in. */
  dropLateResponses() {
    this.checks.start();
  }

  // The order that this phone awaits

  /** Returns the awaited order if it can be picked up at the curb, or else an empty object. */
  async checkIfCurbsideEnabled() {
    const order = await readAwaitedOrder(this.rootStore.platformUtil);
    if (order?.curbsideEnabled !== "true") return {};
    const { checkReference, orderId, email } = order;
    return { enabled: true, checkReference, orderId, email };
  }

  async fetchCurbsideCheckSummary() {
    const isNewest = this.awaitedOrders.start();
    const { enabled, checkReference } = await this.checkIfCurbsideEnabled();
    if (!enabled || !isNewest()) return;
    await this.load(this.page ? this.page.token : checkReference, true);
    if (checkReference && isNewest())
      await ignoreFailure(this.fetchCurbsideOrderSummary(checkReference));
  }

  /** Loads the order that the phone has stored under `key`. */
  async fetchCurbsideOrderSummary(key: string) {
    const text = await this.rootStore.platformUtil.getFromLocalStorage(key);
    this.curbsideModel.orderSummary = readJson(text, isOrder);
  }

  // Check-in

  checkin = oneAtATime(() => checkIn(this));

  // Analytics

  get analyticsPayload() {
    return events.checkInRecord(this);
  }
  get analyticsPayloadWithGeoFenceData() {
    return events.timedCheckInRecord(this);
  }
  dispatchCurbsideInitialAnalyticsOnMount = () => events.reportPage(this);
  dispatchCurbsideCheckinSuccessEvent = () => events.reportSuccess(this);
  dispatchCheckInErrorEvent = () => events.reportFailure(this);
  dispatchPushNotificationEnabledEvent() {
    this.analyticsModel.dispatchPushNotificationEnabled();
  }
}
