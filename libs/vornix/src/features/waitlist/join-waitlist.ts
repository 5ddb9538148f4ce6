import { computed, observable, reaction, runInAction } from "mobx";
import moment from "moment";
import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { restaurantPath } from "vornix/features/restaurants/restaurant-path";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { PlatformType } from "vornix/foundation/platform-type";
import { changePartySize, leave } from "./entry/change-entry";
import { showLeft } from "./entry/dialogs";
import { join, storeEntry } from "./entry/join";
import { EntryReload } from "./entry/reload-entry";
import * as stored from "./entry/stored-entry";
import { WaitTimesLoader } from "./entry/wait-times";
import type { JoinWaitlistInterface } from "./join-waitlist-interface";
import { JoinWaitlistModel } from "./join-waitlist-model";
import { PDFMenuLink } from "./pdf-menu-link";

declare module "vornix/core/page-stores" {
  interface PageStores {
    joinWaitlist: JoinWaitlist;
  }
}

/** The waitlist's store. A guest has one entry at a time. */
export class JoinWaitlist extends Base implements Store, JoinWaitlistInterface {
  /** False while the confirmation shows the estimated wait, which it hides after a while. */
  @observable accessor hideWaitListInfoOnConfPage = true;
  @observable accessor guestOnWaitlist = true;
  /** Disables the waitlist's forms. */
  @observable accessor isWaitlistError = false;

  readonly joinWaitlistModel: JoinWaitlistModel;
  readonly entryReload = new EntryReload(this);
  private readonly waitTimes = new WaitTimesLoader(this);
  private readonly pdfMenu: PDFMenuLink;
  private readonly changes = new OneAfterAnother();
  private newestSize: { partySize: number; change: Promise<void> } | null = null;

  constructor(
    readonly rootStore: Root,
    /** If true, an entry that can't be loaded shows no error. */
    readonly fromLocationSearch = false,
  ) {
    super();
    this.joinWaitlistModel = new JoinWaitlistModel(rootStore.platformUtil);
    this.pdfMenu = new PDFMenuLink(this.joinWaitlistModel);
  }

  setupReactions() {
    const { common } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this.joinWaitlistModel.setAppAttributes(attributes),
      ),
      reaction(
        () => this.joinWaitlistModel.restaurantDetail,
        (restaurant, before) => this.followRestaurant(restaurant, before),
      ),
    ]);
  }

  async init() {
    const { platformUtil, common } = this.rootStore;
    const { joinWaitlistModel: model } = this;
    model.setAppAttributes(common.appAttributes);
    await this.persist(platformUtil, "Local", "USER_JOINWAITLIST_DETAILS", model);
    await (this.isApp ? this.loadAndSetWaitlistId() : this.getWaitlist());
  }

  async refresh() {}
  async reset() {}

  private followRestaurant(restaurant?: WaitlistRestaurant, before?: WaitlistRestaurant) {
    const { joinWaitlistModel: model, pdfMenu } = this;
    const number = restaurant?.restaurantNumber;
    if (String(number) !== String(before?.restaurantNumber)) pdfMenu.forget();
    if (number && !model.pdfMenuUrl && model.showPDFMenu) void pdfMenu.find(number);
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  get _sessionDetails() {
    return this.rootStore.user.sessionDetails ?? null;
  }
  get _appAttributes() {
    return this.rootStore.common.appAttributes ?? null;
  }
  get analyticsModel() {
    return this.rootStore.user.analyticsModel;
  }

  @computed get shouldDisableJoinWL() {
    const model = this.joinWaitlistModel;
    const needsNoWaitlist = model.isWaitlistNoWait && !model.overrideNoWaitForWL;
    return (
      this.isWaitlistError ||
      model.isWaitlistRestrictWait ||
      model.isWaitlistUnavailable ||
      needsNoWaitlist
    );
  }

  /** The path of the restaurant's page on the web site. */
  get restDetURL() {
    const restaurant = this.joinWaitlistModel.restaurantDetail;
    return restaurant ? restaurantPath(restaurant) : "";
  }

  get customMapMarker() {
    return this.rootStore.common.appAttributes?.configs.mapMarkerUrl;
  }
  get isQualityStoryEnabled() {
    return !this.joinWaitlistModel.restaurantDetail?.disableQualityStore;
  }

  restNumFromSession() {
    return this.rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  }

  getJoinWaitListData = (restaurantNumber?: string | number) =>
    this.waitTimes.loadForForm(restaurantNumber);
  getWaitTime = (restaurantNum: string | number) => this.waitTimes.loadRestaurant(restaurantNum);

  setUserInfoForWaitlistForm() {
    const { isLoggedIn, userProfile } = this.rootStore.user;
    if (!isLoggedIn) return;
    const { joinWaitlistModel: model } = this;
    runInAction(() => {
      model.isOfAccount = true;
      model.firstName = userProfile?.firstName ?? "";
      model.lastName = userProfile?.lastName ?? "";
      model.email = userProfile?.login ?? "";
      model.phoneNumber = formatPhoneNumber(userProfile?.defaultPhone?.phoneNumber) ?? "";
    });
  }

  createWaitlist = oneAtATime(() => join(this), "join");
  /**
   * Changes run one after another, so that the last chosen size wins. Choosing the same size
   * again sends no second request while the first is running.
   */
  editPartySize = (partySize: number): Promise<void> => {
    const newest = this.newestSize;
    if (newest?.partySize === partySize) return newest.change;
    const change = this.changes.next(() => changePartySize(this, partySize));
    this.newestSize = { partySize, change };
    const end = () => {
      if (this.newestSize?.change === change) this.newestSize = null;
    };
    change.then(end, end);
    return change;
  };
  deleteWaitlist = oneAtATime(() => leave(this), "join");
  getWaitlist = () => this.entryReload.start();
  getEditWaitlistData = () => this.waitTimes.loadForEntry();

  /** Returns the entry's id from the model, or else from the storage. */
  async loadAndGetWaitlistId() {
    const { rootStore, joinWaitlistModel: model } = this;
    return model.waitListId || (await stored.readEntryId(rootStore.platformUtil));
  }
  async loadWineWhileYouWaitInfo() {
    const { rootStore, joinWaitlistModel: model } = this;
    return model.wineWhileYouWaitInfo ?? (await stored.readPromotion(rootStore.platformUtil));
  }
  storeWebaheadAndWWYWInfo = () => storeEntry(this);

  /**
   * Restores the stored entry, unless it may have expired. Missing details load in the background.
   */
  async loadAndSetWaitlistId() {
    const { joinWaitlistModel: model } = this;
    const waitListId = await this.loadAndGetWaitlistId();
    const promotion = await this.loadWineWhileYouWaitInfo();
    const expiry = await stored.readExpiry(this.rootStore.platformUtil);
    if (!waitListId || !(expiry > Date.now())) return;
    runInAction(() => {
      model.waitListId = waitListId;
      model.wineWhileYouWaitInfo = promotion;
    });
    if (!model.restaurantDetail) void ignoreFailure(this.entryReload.startInBackground());
  }

  /** Deletes the entry from the model and from the storage, and clears the form. */
  async resetAndClearLocalStorageWLValues() {
    const { joinWaitlistModel: model } = this;
    this.entryReload.drop();
    await stored.forgetStoredEntry(this.rootStore.platformUtil);
    runInAction(() => {
      model.waitListId = "";
      model.wineWhileYouWaitInfo = undefined;
      model.resetValues();
    });
  }

  async hideWaitTimeOnConfPage() {
    const { platformUtil, common } = this.rootStore;
    const deadline = await platformUtil.getFromLocalStorage(stored.hideWaitTimeKey);
    this.guestOnWaitlist = Boolean(deadline);
    if (deadline) {
      const hasPassed = moment(deadline, moment.ISO_8601).valueOf() <= Date.now();
      if (hasPassed) this.hideWaitListInfoOnConfPage = true;
      return;
    }
    this.hideWaitListInfoOnConfPage = false;
    const setting = common.appAttributes?.configs.waitListConfirmationReloadTimeInSeconds;
    const shown = (Number(setting) || 10) * 1000;
    const timer = setTimeout(() => {
      this.hideWaitListInfoOnConfPage = true;
    }, shown);
    this.own("hide wait time", () => clearTimeout(timer));
    const end = moment().add(shown, "milliseconds").format();
    await platformUtil.saveInLocalStorage(stored.hideWaitTimeKey, end);
  }

  showCancelWaitlistSuccessMessage(url = "") {
    showLeft(this, url);
  }

  redirectToJoinWaitlist() {
    this.rootStore.platformUtil.navigateToRoute(this.isApp ? "/JoinWaitlist" : "/wait-list");
  }

  redirectToWaitlistConfirmation() {
    const path = this.isApp ? "/WaitlistDetails" : "/wait-list/confirmation";
    this.rootStore.platformUtil.navigateToRoute(path);
  }

  /** Does nothing in the app. */
  async redirectToRestDetails() {
    if (!this.isApp) this.rootStore.platformUtil.redirectToURL(this.restDetURL || "/menu");
  }

  /** Does nothing in the app. */
  redirectToOrderWhileYouWait() {
    const id = this.joinWaitlistModel.restaurantDetail?.atgRestaurantId ?? "";
    const page = `/menu/?orderType=dinein&restID=${encodeURIComponent(id)}`;
    if (!this.isApp) this.rootStore.platformUtil.goToURL(page);
  }
}
