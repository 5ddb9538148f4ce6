import { computed, observable, observableRef, observableShallow, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type {
  SessionDetails,
  SocialMediaType,
  SocialProfile,
  UserProfile,
} from "vornix/api/types/user-types";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import { PlatformType } from "vornix/foundation/platform-type";
import { SignUpModel } from "../account/sign-up-model";
import { UserProfileModel } from "../account/user-profile-model";
import { AnalyticsModel } from "../analytics/analytics-model";
import { Base, type Store } from "../base";
import * as eClub from "../e-club/join";
import { JoinEclubModel } from "../e-club/join-eclub-model";
import * as eClubSettings from "../e-club/settings";
import { openAccountRecord } from "../persistence/account-record";
import { storageKeys } from "../persistence/storage-keys";
import type { DeviceAuth, LocationPermissionState, Position, PushStatus } from "../platform-util";
import type { Root } from "../root";
import { type AppleCredential, recoverFromOldApp } from "./apple-credential";
import { attempt } from "./attempt";
import { determineCapabilities } from "./device-capabilities";
import * as failedSignIns from "./failed-sign-ins";
import { changeFavorite } from "./favorite-restaurants";
import { isAtLeast, mustUpdate } from "./forced-update";
import * as identity from "./identity-sign-in";
import * as location from "./location-access";
import { LoginModal } from "./login-modal";
import * as reset from "./password-reset";
import { signInByPassword } from "./password-sign-in";
import * as profile from "./profile";
import * as edits from "./profile-edits";
import * as push from "./push-access";
import { userReactions } from "./reactions";
import { forgetUnlessRecognised } from "./recognition";
import * as credentials from "./saved-credentials";
import { type OrderResponse, SessionLoader } from "./session";
import { changeGuest, forgetGuest, signOut } from "./sign-out";
import { signUp } from "./sign-up";
import * as social from "./social-sign-in";
import { raiseAlert } from "./system-alert";
import type { UserInterface } from "./user-interface";

type LocationAccess = LocationPermissionState | null;

/** The guest's session, profile and account, and the phone's permissions. */
export class User extends Base implements Store, UserInterface {
  readonly loginModal = new LoginModal();
  readonly signUpModel: SignUpModel;
  readonly userProfileModel = new UserProfileModel();
  readonly joinEclubModel = new JoinEclubModel();
  readonly analyticsModel: AnalyticsModel;

  @observableRef accessor sessionDetails: SessionDetails | null = null;
  /** The restaurant of the account's order, if a sign-in has changed the restaurant. */
  @observable accessor accountOrderRestaurant: string | number | undefined;
  @observableRef accessor userProfile: UserProfile | null = null;
  @observableRef accessor favoriteLocations: RestaurantRecord[] = [];
  /** Only the group's own pages use this. */
  @observable accessor restaurantNumToBeSavedInUserProfile: string | null = null;

  /** Whether the last sign-in succeeded. Null after `reset()`. */
  @observable accessor isAuthenticated: boolean | null = false;
  /**
   * True if `forgetGuest()` has signed out a guest whose data the stores had loaded. The root store
   * then gets a new `User`, in which this is false.
   */
  isForgotten = false;
  /** Running sign-ins and sign-outs at the identity provider. */
  @observableShallow accessor authRuns = new Set<Promise<void>>();
  @observableRef accessor savedCreds: credentials.SavedCredentials | null = null;

  @observableRef accessor foreGroundLocationPermissions: LocationAccess = null;
  @observableRef accessor backGroundLocationPermissions: LocationAccess = null;
  @observableRef accessor currentUserLocation: Position | null = null;
  @observable accessor _promptForLocationPermissions = false;
  @observable accessor pushNotificationAuthorizationStatus: PushStatus | null = null;
  @observableRef accessor deviceAuth: DeviceAuth | null = null;

  @observable accessor showHomeScreenAlert = false;
  @observable accessor isHomeScreenAlertClosed = false;
  @observable accessor isOrderSummaryOpen = false;

  /** Keeps changes in order, because a response replaces the whole profile or all favourites. */
  readonly accountChanges = new OneAfterAnother();
  private readonly session = new SessionLoader(this);

  constructor(readonly rootStore: Root) {
    super();
    this.signUpModel = new SignUpModel(rootStore.platformUtil);
    this.analyticsModel = new AnalyticsModel(rootStore.platformUtil);
  }

  // Life cycle

  setupReactions() {
    this.installReactions(userReactions(this));
  }

  async init() {
    const { platformUtil, common } = this.rootStore;
    await this.persist(platformUtil, "Local", "LOGIN_INFO", this.loginModal);
    // Removes the id, which earlier versions of the app stored with the profile.
    const { socialProfile } = this.loginModal;
    if (socialProfile?.id) this.loginModal.socialProfile = socialProfile;
    await this.persist(platformUtil, "Session", "USER_PROFILE_MODEL", this.userProfileModel);
    const disabled = await platformUtil.getFromSecureStore(storageKeys.DISABLE_AUTO_LOGIN);
    this.loginModal.disableAutoLogin = disabled === "true";
    if (common.appAttributes) this.userProfileModel.setAppAttributes(common.appAttributes);
    if (platformUtil.PLATFORM_TYPE === PlatformType.APP) await this.determineDeviceCapabilities();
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

  async whenAppActive() {
    const { joinWaitlist } = this.rootStore;
    const waitlist = joinWaitlist?.loadAndSetWaitlistId?.() ?? Promise.resolve();
    await Promise.all([
      this.determineDeviceCapabilities(),
      attempt("load the waitlist entry", waitlist),
    ]);
  }

  // Derived values

  @computed get isLoggedIn() {
    const { sessionDetails, rootStore } = this;
    const isKnown = sessionDetails !== null && !sessionDetails.profile?.transient;
    return isKnown && rootStore.platformUtil.isUserLoggedIn();
  }

  @computed get isAuthInProgress() {
    return this.authRuns.size > 0;
  }

  @computed get hasEnrolledBiometrics() {
    return Boolean(this.deviceAuth?.hasHardWare && this.deviceAuth.isEnrolled);
  }

  @computed get userPicture() {
    const { userSelectedProfilePicture, socialProfile } = this.loginModal;
    if (!this.isLoggedIn) return undefined;
    if (userSelectedProfilePicture?.url) return userSelectedProfilePicture;
    return socialProfile?.email === this.userProfile?.login ? socialProfile?.picture : undefined;
  }

  @computed get isMobilePayAvailable() {
    const attributes = this.rootStore.common.appAttributes;
    if (attributes?.isMobilePayForVIPGuestsEnabled) {
      return this.userProfile?.isMobilePayEnabled === true;
    }
    return !attributes?.isWebMobilePayLoginEnforced || this.userProfile !== null;
  }

  get foregroundLocationPermissionGranted() {
    return this.foreGroundLocationPermissions?.granted ?? false;
  }
  get backgroundLocationPermissionGranted() {
    return this.backGroundLocationPermissions?.granted ?? false;
  }
  get promptForLocationPermissions() {
    return this._promptForLocationPermissions && !this.foregroundLocationPermissionGranted;
  }
  get pushNotificationPermissionGranted() {
    const { AUTHORIZED } = PushNotificationAuthorizationStatus;
    return this.pushNotificationAuthorizationStatus === AUTHORIZED;
  }

  get alertFromRestaurantDetails() {
    return raiseAlert(this, this.rootStore.restaurant?.detail);
  }
  get alertFromAppInit() {
    return raiseAlert(this, this.rootStore.common.appAttributes);
  }

  get showSMSSection() {
    return eClubSettings.offersTextMessages(this.rootStore.common.appAttributes);
  }
  get eClubHideSecondarySubscriptionSection() {
    return this.rootStore.common.appAttributes?.configs.eclubHideSecondarySubsSection === "true";
  }

  // Session

  // Three names for the same function, because the group's own pages use all of them.
  getAndSetSessionDetails = () => this.session.refresh();
  refreshSessionDetails = () => this.session.refresh();
  updateSession = () => this.session.refresh();

  updateSessionOrderContext(response: OrderResponse) {
    this.session.keepOrder(response);
  }
  /** Call this after a change of the order that doesn't change the session here. */
  noteOrderChange() {
    this.session.noteChange();
  }

  // Profile

  getCurrentUserProfile = (useCachedProfile?: boolean, accessToken?: string) =>
    profile.loadProfile(this, useCachedProfile, accessToken);
  async refreshCurrentUserProfile(accessToken = "") {
    this.userProfile = await this.getCurrentUserProfile(false, accessToken);
  }
  fetchAndUpdateUserProfile = () => this.refreshCurrentUserProfile();
  async cacheUserProfile(loaded: UserProfile) {
    // The guest may have signed out while the profile loaded.
    if (this.isDropped) return;
    const { platformUtil } = this.rootStore;
    const record = await openAccountRecord(platformUtil, storageKeys.USER_PROFILE);
    await record.keep(loaded);
  }
  checkUserInitialLoggedInStatus = () => profile.checkInitialSignIn(this);
  getPreferredRestaurantDetails = () => profile.showPreferredRestaurant(this);
  getReservations = () => profile.countReservations(this);
  getSettingsData = (kind: string) => ApiServices.User.getSettings(kind);

  // Signing in and out

  getTokenSilentIfLoggedIn = () => identity.silentToken(this);
  ensureAuth = () => identity.tokenOrSignIn(this);
  doLogin = (createAccount?: boolean) => identity.signIn(this, createAccount);
  trySilentLogin = () => identity.signInSilently(this);
  signOutUsingAzureB2C = (option: unknown = false) => identity.signOutOfProvider(this, option);
  logout = oneAtATime(
    (error?: Error | null, forgetSavedCredentials?: boolean, _?: unknown, option?: unknown) =>
      signOut(this, error, forgetSavedCredentials, option),
    "join",
  );
  forgetGuest = oneAtATime(() => forgetGuest(this), "join");
  forgetUnlessRecognised = () => forgetUnlessRecognised(this);
  changeGuest = oneAtATime(() => changeGuest(this), "join");

  loginAndGetUserProfile = oneAtATime(() => signInByPassword(this), "join");
  canPerformLogin = () => failedSignIns.maySignIn(this.rootStore.platformUtil);
  recordLoginFailureEvent = () => failedSignIns.recordFailure(this.rootStore.platformUtil);
  signUpAndGetUserProfile = oneAtATime(() => signUp(this), "join");
  postLogin = (loaded: UserProfile) => this.session.begin(loaded);
  async postLoginHelper() {
    const loaded = await this.getCurrentUserProfile();
    if (loaded) await this.postLogin(loaded);
  }

  getSavedCredentials = () => credentials.readCredentials(this.rootStore.platformUtil);
  saveCredentials = (username: string, password: string, media?: SocialMediaType | null) =>
    credentials.writeCredentials(this.rootStore.platformUtil, username, password, media);
  async fetchSavedCredentials() {
    this.savedCreds ??= await this.getSavedCredentials();
  }
  refreshSession = () => credentials.signInAgain(this);
  attemptLoginWithSavedCredentials = () => credentials.replayCredentials(this);
  async shouldAskBiometrics() {
    return this.isLoggedIn && !(await this.rootStore.platformUtil.isBiometricsPromptShown());
  }

  // Social accounts

  performAppleSignIn = (credential: AppleCredential) => social.signInWithApple(this, credential);
  getFromLegacyStorage = (credential: AppleCredential) =>
    recoverFromOldApp(this.rootStore.platformUtil, credential);
  performGoogleSignIn = (accessToken: string) => social.signInWithGoogle(this, accessToken);
  performFacebookSignIn = (accessToken: string) => social.signInWithFacebook(this, accessToken);
  socialLogin = () => social.signInSocially(this);
  setCreateAccountFields = () => social.fillSignUp(this);
  socialLink = () => social.linkOrExplain(this);
  _performSocialLinkandLogin = () => social.linkSocialAccount(this);
  navigateToSocialRegistration = (result: { _profile: SocialProfile }) =>
    social.openSocialRegistration(this, result);

  // Device permissions

  determineDeviceCapabilities = () => determineCapabilities(this);
  determineForegroundLocationPermissionsAndCurrentPosition = () =>
    location.readForegroundAccess(this.rootStore.platformUtil);
  obtainUserGeoCoordinates = (highAccuracy?: boolean, timeout?: number, maxAge?: number) =>
    location.locateGuest(this, highAccuracy, timeout, maxAge);
  requestBackgroundLocationPermissions = (title?: string, message?: string) =>
    location.askForBackgroundAccess(this, title, message);
  getLocationServiceStatus = () => location.locationServiceStatus(this);
  determineLocationPermissionsPromptState = () => location.decideLocationPrompt(this);
  dissmissPromptForLocationPermissions = (forGood = false) =>
    location.dismissLocationPrompt(this, forGood);
  determinePushNotificationsPermissionsPromptState = () => push.readPushAccess(this);
  processPushNotificationsPermissions = (status: PushStatus, askIfDenied = false) =>
    push.applyPushStatus(this, status, askIfDenied);

  // Changes of the account

  updateName = () => edits.editName(this);
  addPhoneNumber = () => edits.addPhone(this);
  updatePhoneNumber = () => edits.editPhone(this);
  updateEmailAddress = () => edits.editEmail(this);
  updateUserPassword = () => edits.editPassword(this);
  updateUserDob = (source = "PROFILE") => edits.editBirthday(this, source);
  updatePrefferedLocation = (restaurantNum: string | number) =>
    edits.editPreferredRestaurant(this, restaurantNum);
  updateFavoriteLocation = (restaurantNum: string | number, change: "add" | "remove") =>
    changeFavorite(this, restaurantNum, change);
  resetPasswordRequest = () => reset.requestReset(this);
  resetPassword = oneAtATime(
    (uid: string, fptoken: string) => reset.resetPassword(this, uid, fptoken),
    "join",
  );

  // The eClub

  performJoinEclub = oneAtATime(() => eClub.joinEclub(this), "join");
  performUnsubscribe = oneAtATime(() => eClub.leaveEclub(this), "join");
  performSocialLoginJoinEClub = () => eClub.joinEclubWithNewAccount(this);
  handleEclubSignupCTAPress = () => eClub.pressJoin(this);
  handleUnsubscribeSubmit = () => eClub.pressUnsubscribe(this);
  populateJoinEclubModel = () => eClub.fillJoinForm(this);
  dispatchEclubStartEvent = () => eClub.reportJoinStart(this);
  doesExist = (value: unknown) => value != null;
  getSignUpSource = () =>
    eClubSettings.signUpSource(
      this.rootStore.common.appAttributes,
      this.joinEclubModel.isFromAppPunchout,
    );
  getJoinEClubSMSDetails = () =>
    eClubSettings.textMessageDetails(this.rootStore.common.appAttributes);

  // Updates of the app

  isDeviceVersionGreater = isAtLeast;
  forceUpdateNeeded(appVersion?: string) {
    const { platformUtil, common } = this.rootStore;
    return mustUpdate(
      appVersion,
      platformUtil.platformDetails().os,
      common.appAttributes?.mobileApp,
    );
  }
}
