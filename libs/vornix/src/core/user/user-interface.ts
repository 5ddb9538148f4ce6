import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type {
  SessionDetails,
  SettingsPage,
  SocialMediaType,
  SocialProfile,
  UserProfile,
} from "vornix/api/types/user-types";
import type { SignUpModel } from "../account/sign-up-model";
import type { UserProfileModel } from "../account/user-profile-model";
import type { AnalyticsModel } from "../analytics/analytics-model";
import type { JoinEclubModel } from "../e-club/join-eclub-model";
import type { SignUpSource } from "../e-club/settings";
import type { DeviceAuth, LocationPermissionState, Position, PushStatus } from "../platform-util";
import type { AppleCredential } from "./apple-credential";
import type { LoginModal } from "./login-modal";
import type { SavedCredentials } from "./saved-credentials";
import type { OrderResponse } from "./session";

/** The group's own pages use these members. */
export interface UserInterface {
  readonly loginModal: LoginModal;
  readonly signUpModel: SignUpModel;
  readonly userProfileModel: UserProfileModel;
  readonly joinEclubModel: JoinEclubModel;
  readonly analyticsModel: AnalyticsModel;
  sessionDetails: SessionDetails | null;
  userProfile: UserProfile | null;
  favoriteLocations: RestaurantRecord[];
  restaurantNumToBeSavedInUserProfile: string | null;
  isAuthenticated: boolean | null;
  savedCreds: SavedCredentials | null;
  foreGroundLocationPermissions: LocationPermissionState | null;
  backGroundLocationPermissions: LocationPermissionState | null;
  currentUserLocation: Position | null;
  pushNotificationAuthorizationStatus: PushStatus | null;
  deviceAuth: DeviceAuth | null;
  showHomeScreenAlert: boolean;
  isHomeScreenAlertClosed: boolean;
  isOrderSummaryOpen: boolean;

  // Derived values
  readonly isLoggedIn: boolean;
  readonly isAuthInProgress: boolean;
  readonly userPicture: { url?: string } | undefined;
  readonly isMobilePayAvailable: boolean;
  readonly foregroundLocationPermissionGranted: boolean;
  readonly backgroundLocationPermissionGranted: boolean;
  readonly promptForLocationPermissions: boolean;
  readonly pushNotificationPermissionGranted: boolean;
  readonly alertFromRestaurantDetails: {
    appSystemAlertMessage: string;
    appSystemAlertURL: unknown;
  } | null;
  readonly alertFromAppInit: { appSystemAlertMessage: string; appSystemAlertURL: unknown } | null;
  readonly showSMSSection: boolean;
  readonly eClubHideSecondarySubscriptionSection: boolean;
  doesExist: (value: unknown) => boolean;

  // Session
  getAndSetSessionDetails: () => Promise<void>;
  refreshSessionDetails: () => Promise<void>;
  updateSession: () => Promise<void>;
  updateSessionOrderContext: (response: OrderResponse) => void;

  // Profile
  getCurrentUserProfile: (
    useCachedProfile?: boolean,
    accessToken?: string,
  ) => Promise<UserProfile | null>;
  refreshCurrentUserProfile: (accessToken?: string) => Promise<void>;
  fetchAndUpdateUserProfile: () => Promise<void>;
  cacheUserProfile: (loaded: UserProfile) => Promise<void>;
  checkUserInitialLoggedInStatus: () => Promise<void>;
  getPreferredRestaurantDetails: () => void;
  getReservations: () => Promise<void>;
  getSettingsData: (kind: string) => Promise<SettingsPage | undefined>;

  // Signing in and out
  getTokenSilentIfLoggedIn: () => Promise<string | null>;
  ensureAuth: () => Promise<string | null>;
  doLogin: (createAccount?: boolean) => Promise<void>;
  trySilentLogin: () => Promise<void>;
  signOutUsingAzureB2C: (option?: unknown) => Promise<boolean>;
  logout: (
    error?: Error | null,
    forgetSavedCredentials?: boolean,
    unused?: unknown,
    option?: unknown,
  ) => Promise<void>;
  loginAndGetUserProfile: () => Promise<void>;
  canPerformLogin: () => Promise<boolean>;
  recordLoginFailureEvent: () => Promise<void>;
  signUpAndGetUserProfile: () => Promise<void>;
  postLogin: (loaded: UserProfile) => Promise<void>;
  postLoginHelper: () => Promise<void>;
  getSavedCredentials: () => Promise<SavedCredentials | null>;
  saveCredentials: (
    username: string,
    password: string,
    media?: SocialMediaType | null,
  ) => Promise<void>;
  fetchSavedCredentials: () => Promise<void>;
  refreshSession: () => Promise<void>;
  attemptLoginWithSavedCredentials: () => Promise<void>;
  shouldAskBiometrics: () => Promise<boolean>;

  // Social accounts
  performAppleSignIn: (credential: AppleCredential) => Promise<void>;
  getFromLegacyStorage: (credential: AppleCredential) => Promise<AppleCredential>;
  performGoogleSignIn: (accessToken: string) => Promise<void>;
  performFacebookSignIn: (accessToken: string) => Promise<void>;
  socialLogin: () => Promise<void>;
  setCreateAccountFields: () => void;
  socialLink: () => Promise<void>;
  _performSocialLinkandLogin: () => Promise<void>;
  navigateToSocialRegistration: (result: { _profile: SocialProfile }) => void;

  // Device permissions
  determineDeviceCapabilities: () => Promise<void>;
  determineForegroundLocationPermissionsAndCurrentPosition: () => Promise<
    [LocationPermissionState, Position | null]
  >;
  obtainUserGeoCoordinates: (
    highAccuracy?: boolean,
    timeout?: number,
    maxAge?: number,
  ) => Promise<void>;
  requestBackgroundLocationPermissions: (title?: string, message?: string) => Promise<void>;
  getLocationServiceStatus: () => "Never" | "Ask next time" | "While using the app" | "Always";
  determineLocationPermissionsPromptState: () => Promise<void>;
  dissmissPromptForLocationPermissions: (forGood?: boolean) => Promise<void>;
  determinePushNotificationsPermissionsPromptState: () => Promise<void>;
  processPushNotificationsPermissions: (status: PushStatus, askIfDenied?: boolean) => Promise<void>;

  // Changes of the account
  updateName: () => Promise<void>;
  addPhoneNumber: () => Promise<void>;
  updatePhoneNumber: () => Promise<void>;
  updateEmailAddress: () => Promise<void>;
  updateUserPassword: () => Promise<void>;
  updateUserDob: (source?: string) => Promise<void>;
  updatePrefferedLocation: (restaurantNum: string | number) => Promise<void>;
  updateFavoriteLocation: (
    restaurantNum: string | number,
    change: "add" | "remove",
  ) => Promise<void>;
  resetPasswordRequest: () => Promise<unknown>;
  resetPassword: (uid: string, fptoken: string) => Promise<void>;

  // The eClub
  performJoinEclub: () => Promise<void>;
  performUnsubscribe: () => Promise<void>;
  performSocialLoginJoinEClub: () => Promise<void>;
  handleEclubSignupCTAPress: () => void;
  handleUnsubscribeSubmit: () => void;
  populateJoinEclubModel: () => void;
  dispatchEclubStartEvent: () => void;
  getSignUpSource: () => SignUpSource | undefined;
  getJoinEClubSMSDetails: () => Record<string, unknown> | null;

  // Updates of the app
  isDeviceVersionGreater: (version?: string | null, minimum?: string | null) => boolean;
  forceUpdateNeeded: (appVersion?: string) => boolean;
}
