import { observable, reaction } from "mobx";
import { Base, type Store } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { restaurantPath } from "vornix/features/restaurants/restaurant-path";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { PlatformType } from "vornix/foundation/platform-type";
import { hasText } from "vornix/foundation/texts";
import { PDFMenuLink } from "../pdf-menu-link";
import { CheckIn } from "./check-in";
import { routeOf, type WaitListVisibityRoute } from "./check-in-routes";
import { placeOfGuest, placeText } from "./full-waitlist";
import { leaveLine } from "./leave-line";
import { isShown, openVisit, type VisitLink } from "./open-visit";
import { describePage, describeVisit } from "./visit-analytics";
import { explainMissingVisit, type Fault, showRefusal } from "./visit-faults";
import { VisitLoader } from "./visit-loader";
import type { WaitListUserStatus } from "./visit-status";
import type { WaitListVisibilityInterface } from "./wait-list-visibility-interface";
import { WaitListVisibilityModel } from "./wait-list-visibility-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    waitListVisibility: WaitListVisibility;
  }
}

/** The check-in's store. It holds one visit at a time. */
export class WaitListVisibility extends Base implements Store, WaitListVisibilityInterface {
  /** The view that the screen shows, if any. */
  @observable accessor route: WaitListVisibityRoute | null | undefined;

  readonly appMessages: Messages;
  readonly waitListVisibilityModel: WaitListVisibilityModel;
  private readonly pdfMenu: PDFMenuLink;
  private readonly loader = new VisitLoader(this);
  private readonly checkIn = new CheckIn(this);
  private readonly openings = new LatestRequest();
  private readonly opening = sharedRun((link: VisitLink) =>
    openVisit(this, link, this.openings.start()),
  );
  private readonly leaving = sharedRun(() => leaveLine(this));

  constructor(readonly rootStore: Root) {
    super();
    this.appMessages = rootStore.appMessages;
    this.waitListVisibilityModel = new WaitListVisibilityModel(rootStore.platformUtil);
    this.pdfMenu = new PDFMenuLink(this.waitListVisibilityModel);
  }

  setupReactions() {
    this.installReactions([
      reaction(
        () => this.waitListVisibilityModel.restaurantDetails,
        (restaurant) => (restaurant ? void this.getPDFMenuURL() : this.pdfMenu.forget()),
      ),
    ]);
  }

  async init() {
    const { platformUtil, common } = this.rootStore;
    const { waitListVisibilityModel: model } = this;
    await this.persist(platformUtil, "Local", "WaitlistVisibility", model);
    model.setAppAttributes(common.appAttributes);
  }

  async refresh() {}
  async reset() {}

  /**
   * Reloads the visit, unless it is still loading, couldn't be loaded, or isn't known. May then
   * start the check-in.
   */
  async whenAppActive() {
    const { token, visitID, corporationID, locationNumber } = this.waitListVisibilityModel;
    if (this.route === "GET_WAITLIST_DETAILS_ERROR" || this.opening.isRunning()) return;
    if (!token && !(visitID && corporationID && locationNumber)) return;
    await this.tryAutoCheckin({
      token,
      locationNumber,
      corporationId: corporationID,
      visitId: visitID,
    });
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }
  get analyticsModel() {
    return this.rootStore.user.analyticsModel;
  }
  get concept() {
    return this.waitListVisibilityModel.appAttributes?.concept.conceptCode ?? "";
  }
  get isLeaving() {
    return this.leaving.isRunning();
  }
  get isOrderAheadEnabled() {
    return this.waitListVisibilityModel.isOrderAheadEnabled;
  }
  get isQualityStoryEnabled() {
    const { features } = this.waitListVisibilityModel.restaurantDetails ?? {};
    return !features?.disableQualityStory && hasText("text.joinwaitlist.quality.story.url");
  }
  get userPositionInWaitlist() {
    return placeText(placeOfGuest(this.waitListVisibilityModel.fullWaitlist));
  }

  /** Identifies the visit in requests. */
  get visitKey() {
    const { corporationID, locationNumber, visitID } = this.waitListVisibilityModel;
    return {
      concept: this.concept,
      corporationId: corporationID ?? "",
      locationNumber: Number.parseInt(String(locationNumber), 10),
      visitId: visitID ?? "",
    };
  }

  /**
   * Returns true if this status is stored for the visit. The service may still send an older
   * status.
   */
  hasStatus(status: WaitListUserStatus) {
    const { visitID, visitIdLocalStatus: known } = this.waitListVisibilityModel;
    return Boolean(known) && known?.visitId === visitID && known?.localStatus === status;
  }

  rememberStatus(localStatus: WaitListUserStatus) {
    const { waitListVisibilityModel: model } = this;
    const { visitId } = this.visitKey;
    model.visitIdLocalStatus = { ...model.visitIdLocalStatus, visitId, localStatus };
  }

  /** Opens the visit of a link. */
  async tryAutoCheckin(link: VisitLink) {
    if (!isShown(this, link)) {
      this.endCheckIn();
      this.loader.drop();
      this.leaving.forget();
      this.waitListVisibilityModel.forgetVisit();
    }
    this.opening.forget();
    await this.opening(link);
  }

  getWaitlistDataByVisitToken = (token: string) => this.loader.byToken(token);
  getWaitlistDataByVisitID: VisitLoader["byIds"] = (...ids) => this.loader.byIds(...ids);
  getRestaurantDetails = (restaurantNumber: string | number) =>
    this.loader.restaurant(restaurantNumber);
  async getPDFMenuURL() {
    const restaurant = this.waitListVisibilityModel.restaurantDetails;
    if (restaurant) await this.pdfMenu.find(restaurant.restaurantNumber);
  }

  checkIfUserPositionExceedsThreshold(position: number) {
    const { waitListVisibilityModel: model } = this;
    const threshold = Number.parseInt(model.maxWaitlistPostionThreshold ?? "", 10);
    model.didUserPositionExceedsThreshold = position > threshold;
  }

  setUserStatus(status?: string) {
    if (this.route === "GET_WAITLIST_DETAILS_ERROR") return;
    this.route = routeOf(status, this.waitListVisibilityModel);
    if (this.route !== "FULL_WAITLIST_VISIBILITY") return;
    describePage(this, "waitlist check-in|full waitlist visibility");
    describeVisit(this);
  }

  tryCheckIn = () => this.checkIn.start();
  _doCheckin = () => this.checkIn.startAnywhere();
  endCheckIn = () => this.checkIn.end();
  leaveTheLine = () => this.leaving();

  onPreorderDineInButtonPress() {
    const { platformUtil } = this.rootStore;
    const restaurantNum = this.waitListVisibilityModel.restaurantDetails?.restaurantNumber;
    if (!this.isApp) {
      platformUtil.navigateToRoute(`/menu?orderType=dinein&restaurantNum=${restaurantNum}`);
      return;
    }
    const order = JSON.stringify({ orderType: "dinein", restaurantNum });
    platformUtil.navigateToRoute("/menu", [{ name: "dineInObj", value: order }]);
  }

  refreshWaitlistData() {
    if (this.isApp) return this.whenAppActive();
    this.rootStore.platformUtil.navReload();
  }

  /**
   * Shows an error. `source` is 0 if a visit can't be loaded, 1 if leaving the line has failed, and
   * 2 if the check-in has failed.
   */
  handleError(faults: Fault[], source: 0 | 1 | 2) {
    const failure = { response: { data: { Detail: faults } } };
    if (source > 0) {
      showRefusal(this.appMessages, source === 1 ? "leave" : "checkIn", failure);
      return;
    }
    explainMissingVisit(this.waitListVisibilityModel, failure);
    this.route = "GET_WAITLIST_DETAILS_ERROR";
  }

  doReloadOnError() {
    this.rootStore.platformUtil.navReload();
  }
  navigateToRestaurantDetails() {
    const path = restaurantPath(this.waitListVisibilityModel.restaurantDetails);
    this.rootStore.platformUtil.navigateToRoute(path);
  }
  onLeaveWaitlistVisibility() {
    if (!this.isApp) this.rootStore.platformUtil.goBack();
  }
}
