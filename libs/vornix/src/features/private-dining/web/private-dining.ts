import { compareStructural, reaction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { isNumbered, PrivateDiningModel } from "./model/private-dining-model";
import { touched } from "./model/request-form";
import type { PrivateDiningInterface } from "./private-dining-interface";
import { EventDay } from "./store/event-day";
import { reportAcceptedRequest } from "./store/request-events";
import { sendRequest } from "./store/send-request";

declare module "vornix/core/page-stores" {
  interface PageStores {
    privateDining: PrivateDining;
  }
}

const requestKey = storageKeys.PRIVATE_DINING_REQUEST;

/** The store of the pages about private dining, and of the guest's request. */
export class PrivateDining extends Base implements Store, PrivateDiningInterface {
  readonly privateDiningModel = new PrivateDiningModel();
  readonly eventDay = new EventDay(this);
  private readonly contentLoads = new LatestRequest();

  constructor(readonly rootStore: Root) {
    super();
  }

  // Life cycle and reactions

  setupReactions() {
    const { privateDiningModel: model, rootStore } = this;
    const { common, user } = rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this._processAppAttributes(attributes),
      ),
      reaction(
        () => user.sessionDetails,
        (details) => this._processSessionDetails(details),
      ),
      // Reloading the profile, or failing to, must not overwrite the guest's input.
      reaction(
        () => user.userProfile,
        (profile) => profile && model.setUserData(profile),
        { equals: compareStructural },
      ),
      reaction(
        () => this.currentRestaurant?.restaurantNumber,
        () => {
          this.followOrder();
          model.isChangeLocationModalOpen = false;
        },
      ),
    ]);
  }

  async init() {
    const { privateDiningModel: model, rootStore } = this;
    this._processSessionDetails(rootStore.user.sessionDetails);
    this._processAppAttributes(rootStore.common.appAttributes);
    // Stores the request, so that it survives a reload of the page.
    await this.persist(rootStore.platformUtil, "Session", requestKey, model);
    const { userProfile } = rootStore.user;
    if (userProfile && !model.email) model.setUserData(userProfile);
    this.followOrder();
    inBackground(this.fetchTimeSlotsForSelectedDate());
    // Loads the restaurants early, because the pages need them for their first render.
    inBackground(this.getPrivateDiningRestuarants());
  }

  /** Stops storing the request, and deletes what is stored. */
  async forgetRequest() {
    const { platformUtil } = this.rootStore;
    await platformUtil.releasePersisted(requestKey, this.privateDiningModel);
    await platformUtil.removeFromSessionStorage(requestKey);
  }

  async refresh() {}
  async reset() {}

  _processSessionDetails(details: SessionDetails | null) {
    this.privateDiningModel.setSessionDetails(details);
  }
  _processAppAttributes(attributes?: AppAttributes | null) {
    this.privateDiningModel.setAppAttributesData(attributes);
  }
  get _sessionDetails() {
    return this.privateDiningModel.sessionDetails ?? null;
  }
  get _appAttributes() {
    return this.privateDiningModel.appAttributes;
  }

  // The restaurant

  private get currentRestaurant() {
    return this.rootStore.menuList?.orderSettingsModel.currentRestaurant;
  }
  /**
   * Moves the request to the order's restaurant. The request keeps its own restaurant if a day is
   * chosen, or if a sign-in has replaced the order with that of the guest's account.
   */
  private followOrder() {
    const { currentRestaurant, privateDiningModel: model, rootStore } = this;
    const ofAccount = rootStore.user.accountOrderRestaurant;
    const isOfAccount =
      ofAccount && String(currentRestaurant?.restaurantNumber) === String(ofAccount);
    if (model.selectedRestDetails && (model.selectedDineInDate || isOfAccount)) return;
    model.selectedRestDetails = currentRestaurant;
  }
  /** The number of the request's restaurant, or else of the order's. */
  get restaurantNumber() {
    const { selectedRestDetails, sessionDetails } = this.privateDiningModel;
    return (
      selectedRestDetails?.restaurantNumber || sessionDetails?.restaurantDetails?.restaurantNumber
    );
  }

  checkForLocationModal() {
    this.privateDiningModel.isChangeLocationModalOpen = !this.restaurantNumber;
  }

  getPrivateDiningRestuarants = oneAtATime(async (_restaurantNumber?: unknown) => {
    const { privateDiningModel: model, rootStore } = this;
    model.isLocationsListLoading = true;
    const [failure, restaurants] = await handle(
      ApiServices.PrivateDining.getPrivateDiningRestuarants(),
    );
    model.isLocationsListLoading = false;
    if (!failure) {
      model.locationsList = restaurants ?? [];
      return;
    }
    rootStore.appMessages.showError(
      t("text.private_dining_location.error_title", "Error"),
      t("text.private_dining_location.error_message", "Unable to fetch restaurants."),
      null,
      {
        undismissible: true,
        okBtnText: "Go to Home",
        okBtnOnClick: () => rootStore.platformUtil.navigateToRoute("/home"),
      },
    );
  }, "join");

  /** Chooses the restaurant for both the request and the order. Clears the day and the time. */
  async selectLocation(restaurantNumber: string | number) {
    const { privateDiningModel: model, rootStore } = this;
    if (!(await rootStore.menuList?.selectRestaurant(restaurantNumber))) return;
    model.isChangeLocationModalOpen = false;
    model.setSelectedDineInDate("");
    model.setSelectedDineInTime("");
    model.setIsEventDetailsFormChanged(touched(false));
    this.followOrder();
    // The details of the order's new restaurant may still be loading.
    if (String(this.restaurantNumber) !== String(restaurantNumber)) {
      model.selectedRestDetails = model.locationsList.find(isNumbered(restaurantNumber));
    }
  }

  // The request

  fetchTimeSlotsForSelectedDate = () => this.eventDay.loadHours();
  createPrivateDining = oneAtATime(() => sendRequest(this));
  dispatchPrivateDiningRequestSuccess = () => reportAcceptedRequest(this);

  // The pages

  getContentIDsByPageType(pageType: string): string[] {
    const page = this.privateDiningModel.privateDiningConfigs.find((entry) =>
      entry.pageType.toLowerCase().includes(pageType),
    );
    return page?.content?.contentIds ?? [];
  }

  async getPageContentWithIDs(contentIds: string[]) {
    const { privateDiningModel: model, restaurantNumber = "" } = this;
    const isNewest = this.contentLoads.start();
    const [failure, content] = await handle(
      ApiServices.PrivateDining.fetchPageContent(contentIds, restaurantNumber),
    );
    if (!isNewest()) return;
    if (failure) this.showFailure("Something went wrong.", "Unable to load Content");
    else model.setPageContent(content.contentIds);
  }

  dispathPageViewEvent(route: string) {
    const pageName = route.split("/").slice(1).join(" ");
    this.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
  }

  /** The path of the home page for private dining. */
  get homePath() {
    const usual = `${this.privateDiningModel.privateDiningURLPath}/home`;
    return t("link.private_dining.go_to_home_url", usual);
  }
  goToPDHome() {
    this.rootStore.platformUtil.navigateToRoute(this.homePath);
  }
  goToPDConfirmation() {
    this.rootStore.platformUtil.navigateToRoute(
      t("link.private_dining.go_to_confirmation_url", "/private-dining/confirmation"),
    );
  }

  /** Shows an error. Its button opens the home page for private dining. */
  showFailure(title: string, message: string) {
    this.rootStore.appMessages.showError(title, message, null, {
      okBtnText: "Ok",
      okBtnOnClick: () => this.goToPDHome(),
    });
  }
}
