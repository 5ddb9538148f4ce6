import { observable, reaction } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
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
 * The check-in of guests who wait in their car for an order. The store holds the check of the order
 * that this phone awaits, and while the check-in page is open, that of the page.
 */
export class Curbside extends Base implements Store, CurbsideInterface {
  readonly curbsideModel: CurbsideModel;
  readonly analyticsModel: AnalyticsModel;
  /** When the servers took the last check-in. */
  @observable accessor curbsideCheckInTime: string | null = null;

  /** Of the order whose check-in page is open. */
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

  /**
   * Loads an order's check, and with it the restaurant. It never rejects: the model's status tells
   * of a failure. A load that a newer one overtakes changes nothing more, and ends with that one.
   */
  loadCheck(token?: string | null) {
    return this.load(token);
  }

  /**
   * The check-in page opens. Until it closes, the store stays with the page's order, whatever order
   * the phone awaits.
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

  /** Whether no other order's check has been asked for since this one's. */
  isCurrent(token: string | null) {
    return this.newestToken === token;
  }

  /** An answer that is still on its way knows nothing of what has happened since. */
  dropLateAnswers() {
    this.checks.start();
  }

  // The order that this phone awaits

  /** Empty unless its restaurant brings orders to the guests' cars. */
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
    await (this.page ? this.load(this.page.token, true) : this.load(checkReference));
    if (checkReference && isNewest()) await handle(this.fetchCurbsideOrderSummary(checkReference));
  }

  /** What the order's confirmation has kept on the phone. */
  async fetchCurbsideOrderSummary(key: string) {
    const text = await this.rootStore.platformUtil.getFromLocalStorage(key);
    this.curbsideModel.orderSummary = readJson(text, isOrder);
  }

  // Checking in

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
