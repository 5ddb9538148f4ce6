import { computed, observable, observableRef, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import { handle } from "vornix/foundation/handle";
import { SignUpModel } from "../account/sign-up-model";
import { UserProfileModel } from "../account/user-profile-model";
import { actionWrite } from "../action-write";
import { Base, type Store } from "../base";
import type { SystemAlert } from "../page-stores";
import type { Root } from "../root";
import { LoginModal } from "./login-modal";
import { AnalyticsModel } from "./owned-models";
import { checkInitialSignIn, loadProfile, loadReservations, profileKey } from "./profile";
import { userReactions } from "./reactions";
import { type OrderAnswer, SessionLoader, withOrder } from "./session";

/**
 * The guest: who they are to the servers, what they allow the phone to do, and the forms by which
 * they sign in, sign up and change their account. Page stores read the session, the profile and
 * `isLoggedIn` here.
 */
export class User extends Base implements Store {
  readonly loginModal = new LoginModal();
  readonly signUpModel: SignUpModel;
  readonly userProfileModel = new UserProfileModel();
  readonly analyticsModel = new AnalyticsModel();

  @actionWrite @observableRef accessor sessionDetails: SessionDetails | null = null;
  @actionWrite @observableRef accessor userProfile: UserProfile | null = null;
  @actionWrite @observableRef accessor favoriteLocations: RestaurantRecord[] = [];
  /** Whether the last sign-in succeeded; null after a reset. */
  @actionWrite @observable accessor isAuthenticated: boolean | null = false;
  @observable accessor _authInProgress = false;

  /** A restaurant that a guest wants as a favourite, kept until they have signed in. */
  @actionWrite @observable accessor restaurantNumToBeSavedInUserProfile: string | number | null =
    null;
  @actionWrite @observable accessor showHomeScreenAlert = false;
  @actionWrite @observable accessor isHomeScreenAlertClosed = false;
  @actionWrite @observable accessor isOrderSummaryOpen = false;

  private readonly session = new SessionLoader(this);

  constructor(readonly rootStore: Root) {
    super();
    this.signUpModel = new SignUpModel(rootStore.platformUtil);
    this.analyticsModel.setChangeErrorPageNameWithoutRD(true);
  }

  // Life cycle

  setupReactions() {
    this.installReactions(userReactions(this));
  }

  async init() {
    const { platformUtil, common } = this.rootStore;
    await this.restoreModels();
    const disabled = await platformUtil.getFromSecureStore("DISABLE_AUTO_LOGIN");
    this.loginModal.disableAutoLogin = disabled === "true";
    if (common.appAttributes) this.userProfileModel.setAppAttributes(common.appAttributes);
  }

  async refresh() {}

  async reset() {
    runInAction(() => {
      this.userProfile = null;
      this.sessionDetails = null;
      this.isAuthenticated = null;
      this.loginModal.reset();
    });
  }

  async whenAppActive() {}

  // Session and tokens

  @computed get isLoggedIn() {
    const { sessionDetails, rootStore } = this;
    return Boolean(
      sessionDetails &&
        !sessionDetails.profile?.transient &&
        rootStore.platformUtil.isUserLoggedIn(),
    );
  }

  @computed get isAuthInProgress() {
    return this._authInProgress;
  }

  async getAndSetSessionDetails() {
    const { details, isNewest } = await this.session.load();
    if (!isNewest) return;
    this.sessionDetails = details;
    this.analyticsModel.setSessionDetails(details);
  }

  /** Asks for the session again after a while away. */
  refreshSessionDetails() {
    return this.getAndSetSessionDetails();
  }

  /** Asks for the session again after a change of the order. */
  updateSession() {
    return this.getAndSetSessionDetails();
  }

  updateSessionOrderContext(answer: OrderAnswer) {
    this.sessionDetails = withOrder(this.sessionDetails, answer);
  }

  /** A token while a guest is signed in, without ever asking them for anything. */
  async getTokenSilentIfLoggedIn() {
    const [, token] = await handle(this.rootStore.platformUtil.trySilentAuthentication());
    return token ?? null;
  }

  /** A token; a guest whose sign-in has run out signs in anew first, and gets an empty one. */
  async ensureAuth() {
    const [failure, token] = await handle(this.rootStore.platformUtil.trySilentAuthentication());
    if (!failure) return token ?? null;
    await this.doLogin();
    return "";
  }

  async doLogin(_createAccount = false) {}
  async trySilentLogin() {}

  // Profile

  getCurrentUserProfile(useCachedProfile = false, accessToken = "") {
    return loadProfile(this, useCachedProfile, accessToken);
  }

  async refreshCurrentUserProfile(accessToken = "") {
    this.userProfile = await this.getCurrentUserProfile(false, accessToken);
  }

  async fetchAndUpdateUserProfile() {
    const [failure, profile] = await handle(this.getCurrentUserProfile());
    if (!failure) this.userProfile = profile ?? null;
  }

  cacheUserProfile(profile: UserProfile) {
    return this.rootStore.platformUtil.saveInLocalStorage(profileKey, JSON.stringify(profile));
  }

  checkUserInitialLoggedInStatus() {
    return checkInitialSignIn(this);
  }

  getPreferredRestaurantDetails() {
    const preferred = this.rootStore.menuList?.processUserPreferredLocations?.();
    if (preferred) this.userProfileModel.setPreferredRestaurantDetails(preferred);
  }

  getReservations() {
    return loadReservations(this);
  }

  getSettingsData(kind: string) {
    return ApiServices.User.getSettings(kind);
  }

  @computed get userPicture() {
    const { userSelectedProfilePicture, socialProfile } = this.loginModal;
    if (!this.isLoggedIn) return undefined;
    if (userSelectedProfilePicture?.url) return userSelectedProfilePicture;
    const isSocialGuest = socialProfile && socialProfile.email === this.userProfile?.login;
    return isSocialGuest ? socialProfile.picture : undefined;
  }

  @computed get isMobilePayAvailable() {
    const attributes = this.rootStore.common.appAttributes;
    if (attributes?.isMobilePayForVIPGuestsEnabled) {
      return this.userProfile?.isMobilePayEnabled === true;
    }
    return !attributes?.isWebMobilePayLoginEnforced || this.userProfile !== null;
  }

  // The home screen's alert. Finding one raises the flag that shows it.

  get alertFromRestaurantDetails() {
    return this.raiseAlert(this.rootStore.restaurant?.detail);
  }

  get alertFromAppInit() {
    return this.raiseAlert(this.rootStore.common.appAttributes);
  }

  private raiseAlert(source?: SystemAlert | null) {
    const { appSystemAlertMessage, appSystemAlertURL } = source ?? {};
    if (!appSystemAlertMessage) return null;
    if (!this.showHomeScreenAlert) this.showHomeScreenAlert = true;
    return { appSystemAlertMessage, appSystemAlertURL };
  }

  private async restoreModels() {
    const { platformUtil } = this.rootStore;
    const { loginModal, userProfileModel } = this;
    await handle(platformUtil.hydrateUsingLocalStorage("LOGIN_INFO", loginModal));
    this.own("LOGIN_INFO", () => platformUtil.releasePersisted("LOGIN_INFO", loginModal));
    await handle(platformUtil.hydrateUsingSessionStorage("USER_PROFILE_MODEL", userProfileModel));
    this.own("USER_PROFILE_MODEL", () =>
      platformUtil.releasePersisted("USER_PROFILE_MODEL", userProfileModel),
    );
  }
}
