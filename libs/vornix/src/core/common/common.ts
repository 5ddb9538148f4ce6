import { action, computed, observable, observableRef, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { GetQuoteUIError } from "vornix/api/errors/ui-error";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { BrandRules } from "vornix/foundation/brand-rules";
import {
  type DELIVERY_TIME_UPDATED_USER_DECISION,
  TOGO_DELIVERY_ERROR_POP_UP_TYPE,
} from "vornix/foundation/delivery-dialogs";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { hasNonEmptyText, t } from "vornix/foundation/texts";
import { actionWrite } from "../action-write";
import { Base, type Store } from "../base";
import type { AppAuthConfig } from "../platform-util";
import type { Root } from "../root";
import type { CommonInterface } from "./common-interface";
import { DeliveryTimeQuestion } from "./delivery-time-question";
import { MapModel } from "./map-model";
import { MobileAccordionModel } from "./mobile-accordion-model";
import { OrderChanges } from "./order-changes";
import { OTAModel } from "./ota-model";
import { isCurrent, readSessionId, startSession } from "./session-id";

const { NONE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
const pagesWithoutRestaurant = ["join-eclub", "customer-service", "private-dining", "live-music"];

/** State that features share, such as the settings from the services (`appAttributes`). */
export class Common extends Base implements Store, CommonInterface {
  @observableRef accessor _appAttributes: AppAttributes | undefined;
  @observable accessor timeAtAppActive: number | null = null;
  @observable accessor _orderID: string | null = null;
  @observable accessor globalBannerHeight = 0;
  @observable accessor _deliveryErrorPopUp = NONE;
  @observable accessor _userChoice: DELIVERY_TIME_UPDATED_USER_DECISION | null = null;

  readonly accordionModel: MobileAccordionModel;
  readonly mapModel: MapModel;
  readonly otaModel: OTAModel | null;
  kvLayoutRef: unknown;

  readonly orderChanges: OrderChanges;
  private readonly deliveryTimeQuestion = new DeliveryTimeQuestion();

  constructor(readonly rootStore: Root) {
    super();
    const { platformUtil } = rootStore;
    this.orderChanges = new OrderChanges(rootStore);
    this.accordionModel = new MobileAccordionModel(platformUtil);
    this.mapModel = new MapModel(platformUtil);
    const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
    this.otaModel = isApp ? new OTAModel(platformUtil.getApplicationVersion()) : null;
  }

  /** Sets `appAttributes` after the session has loaded. On phones, the profile may load later. */
  async init() {
    const { user, platformUtil } = this.rootStore;
    const attributes = await ApiServices.Common.getAppAttributes();
    ApiServices.Config.setConceptCode(attributes.currentConceptCode);
    await this.persist(platformUtil, "Session", "LOCATION_MAP_MODEL", this.mapModel);
    // The next store may have set up the identity provider. A second set-up could lose a sign-in.
    if (this.isDropped) return;
    this.setUpIdentityProvider(attributes);
    await user.checkUserInitialLoggedInStatus();
    await user.getAndSetSessionDetails();
    runInAction(() => {
      this._appAttributes = attributes;
    });
  }

  setupReactions() {}
  async refresh() {}
  async reset() {}

  @computed get appAttributes() {
    return this._appAttributes;
  }

  private get configs() {
    return this._appAttributes?.configs;
  }

  private get brandRules() {
    return new BrandRules(this._appAttributes?.currentConceptCode);
  }

  @computed get mobilePayLoginEnforced() {
    const { isMobilePayForVIPGuestsEnabled, isWebMobilePayLoginEnforced } =
      this._appAttributes ?? {};
    return Boolean(isMobilePayForVIPGuestsEnabled || isWebMobilePayLoginEnforced);
  }

  @computed get orderID(): string | null | undefined {
    return this._orderID || this.rootStore.user.sessionDetails?.orderContext?.orderId;
  }

  @actionWrite set orderID(id: string | null | undefined) {
    this._orderID = id ?? null;
  }

  /** The lifetime of an analytics session in minutes. */
  @computed get sessionIDExpirationThreshold() {
    return Number.parseInt(this.configs?.sessionIDExpirationThreshold || "20", 10);
  }

  @computed get showPrivateDining() {
    return this.configs?.showPrivateDining === "true";
  }

  @computed get isLoginDisabled() {
    return this.configs?.isLoginDisabled === "true";
  }

  get isGlobalBannerMessageAvailableInRB() {
    return hasNonEmptyText("header.richtext.globalBannerMessage");
  }
  get isCareersLinkAvailableInRB() {
    return hasNonEmptyText("header.label.careers");
  }
  get isWelcomeBannerMessageAvailableInRB() {
    return hasNonEmptyText("header.richtext.welcomeBannerMessage");
  }
  get shouldShowGlobalBanner() {
    const isWelcome =
      this.isWelcomeBannerMessageAvailableInRB && this.rootStore.user.isAuthenticated;
    return this.isGlobalBannerMessageAvailableInRB || this.isCareersLinkAvailableInRB || isWelcome;
  }

  get freeDeliveryCoupons() {
    return t("coupon.code.strikethrough").split(",").filter(Boolean);
  }

  getIsFreeDeliveryApplicable(couponCode: string) {
    return this.freeDeliveryCoupons.includes(couponCode.toUpperCase());
  }

  @computed get mapPinColors() {
    return this.brandRules.mapPinColors();
  }

  @computed get showCommonLoginButtonUI() {
    return this.brandRules.showCommonLoginButtonUI();
  }

  get headerLocationLinkText() {
    const { menuList, platformUtil } = this.rootStore;
    const address = platformUtil.getLocationPathName();
    const hasRestaurant = menuList?.orderSettingsModel?.currentRestaurant !== null;
    const isApart = pagesWithoutRestaurant.some((page) => address.includes(page));
    return isApart && !hasRestaurant ? "FIND RESTAURANT" : "CHANGE LOCATION";
  }

  getCurbsideTokenIdentifier() {
    return this.rootStore.user.userProfile?.login?.toUpperCase() || "ANONYMOUS";
  }

  @computed get deliveryErrorPopUp() {
    return this._deliveryErrorPopUp;
  }

  /** Continues the analytics session if it is still valid, or else starts a new one. */
  async trackSession() {
    try {
      const { platformUtil, user } = this.rootStore;
      const { analyticsModel } = user;
      const limit = this.sessionIDExpirationThreshold * 60_000;
      const held = analyticsModel.sessionIdData;
      const current = held?.sessionID ? held : await readSessionId(platformUtil);
      if (current !== held) analyticsModel.setSessionIdData(current);
      if (isCurrent(current, limit)) return;
      const brandName = this._appAttributes?.concept?.conceptCodeDesc ?? "";
      analyticsModel.setSessionIdData(await startSession(platformUtil, brandName));
    } catch (failure) {
      Logger.log(failure);
    }
  }

  /** Opens a dialog. Null closes it, and ends the wait for the guest's choice. */
  @action showDeliveryErrorPopUp(kind: TOGO_DELIVERY_ERROR_POP_UP_TYPE | null) {
    if (kind === null || kind === NONE) this.deliveryTimeQuestion.answer(this._userChoice);
    this._userChoice = null;
    this._deliveryErrorPopUp = kind ?? NONE;
  }

  @action setUserChoiceForDeliveryTimeUpdate(choice: DELIVERY_TIME_UPDATED_USER_DECISION) {
    this._userChoice = choice;
  }

  waitForUserChoiceTOGODeliveryTimeChange() {
    return this.deliveryTimeQuestion.ask();
  }

  processCreateGetQuoteError(error: GetQuoteUIError) {
    const { code, title, message } = error.errors?.[0] ?? {};
    if (code === "DELIVERY_UNAVAILABLE") {
      this.showDeliveryErrorPopUp(TOGO_DELIVERY_ERROR_POP_UP_TYPE.ERROR_DELIVERY_UNAVAILABLE);
      this.rootStore.delivery?.deliveryModel?.setShowTogoDeliveryUnavailableErrorModal(true);
      return;
    }
    const options = { undismissible: true, okBtnText: "OK" };
    const { appMessages } = this.rootStore;
    appMessages.showError(title || "Something Went Wrong", message, null, options);
  }

  redirectToMyReservations() {
    const { platformUtil } = this.rootStore;
    if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
      platformUtil.redirectToURL("/reservations?tab=my-reservations");
      return;
    }
    const place = this.brandRules.bottomTabsContainReservations() ? "InBottomTab" : "AsAScreen";
    const params = [{ name: "tabIndex", value: 1 }];
    platformUtil.navigateToRoute(`/ReservationsWithTopTabs${place}`, params);
  }

  @action setGlobalBannerHeight(height: number) {
    this.globalBannerHeight = height;
  }

  setkvLayoutRef(ref: unknown) {
    this.kvLayoutRef = ref;
  }

  print() {
    this.rootStore.platformUtil.print(this.kvLayoutRef);
  }

  /** Only logs invalid settings, because the app also works without a sign-in. */
  private setUpIdentityProvider({ configs }: AppAttributes) {
    const { platformUtil } = this.rootStore;
    const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
    const text = isApp ? configs?.appAuthConfig : configs?.webAuthConfig;
    if (!text) return;
    try {
      platformUtil.createAuthInstance(JSON.parse(text) as AppAuthConfig);
    } catch (failure) {
      Logger.log(failure);
    }
  }
}
