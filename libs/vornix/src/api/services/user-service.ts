import { fillPath } from "../address";
import { UIError } from "../errors/ui-error";
import { APIHeaders } from "../types/common-types";
import type { RestaurantRecord } from "../types/restaurant-types";
import type { ProfileOrders, SessionRecord, SettingsPage, SignUpInput } from "../types/user-types";
import { logFailure } from "./log-failure";
import {
  anyBody,
  bearer,
  type Envelope,
  type Request,
  refuseErrors,
  retryOnTimeout,
  Service,
  unchanged,
} from "./service";
import { typedList } from "./typed-records";
import { orderSummaries } from "./user/order-history";
import { sessionDetails } from "./user/session-details";
import { signUpBody } from "./user/sign-up-body";
import { facebookProfile, googleProfile } from "./user/social-profiles";
import { userProfile } from "./user/user-profile";

type Token = string | null | undefined;

/** A change of the account: who makes it, and the new fields. */
interface ProfileEdit {
  jwtToken: Token;
  payload: object;
}

interface FavoriteChange {
  jwtToken: Token;
  restaurantNum: string | number;
  favouriteLocationAction: "add" | "remove";
}

/** Where the web site's own services put what was asked for. */
const succeeded = (answer: { successResponse?: unknown }) => answer.successResponse;

/** The body holds a password or an identity: it goes out encrypted. */
const encrypted = { enc: "true" };

/** The guest's session and account. */
export class UserService extends Service {
  private _lastSessionDetailTimeStamp = 0;

  /** When the last session details came, in milliseconds; 0 before the first. */
  get lastSessionDetailTimeStamp() {
    return this._lastSessionDetailTimeStamp;
  }

  getSessionDetails({ jwtToken }: { jwtToken?: Token }) {
    return this.call("GET INIT_DETAILS", {
      token: jwtToken,
      read: (answer: Envelope<SessionRecord | undefined>) => {
        this._lastSessionDetailTimeStamp = Date.now();
        return sessionDetails(answer.response);
      },
    });
  }

  // Signing in and out.

  login(login: string, password: string, saveCardToProfile = false) {
    return this.call("POST LOGIN", {
      address: forPasswordSignIn,
      headers: encrypted,
      body: { login, password, saveCardToProfile, locale: this.client.locale },
      read: succeeded,
      failure: unchanged,
    });
  }

  socialLogin(socialUID: string, socialEmail: string, saveCardToProfile = false) {
    return this.call("POST LOGIN", {
      address: forSocialSignIn,
      query: { conceptCode: this.client.config.getConceptCode() },
      headers: encrypted,
      body: { socialUID, socialEmail, saveCardToProfile, locale: this.client.locale },
      read: succeeded,
      failure: unchanged,
    });
  }

  logout() {
    return this.call("POST LOGOUT", { read: anyBody<unknown>, failure: unchanged });
  }

  signUp(input: SignUpInput) {
    return this.call("POST SIGNUP", {
      locale: true,
      body: signUpBody(input, this.client),
      read: succeeded,
      failure: unchanged,
    });
  }

  async loginAndGetUserProfile(
    login: string,
    password: string,
    saveCardToProfile?: boolean,
    jwtToken?: Token,
  ) {
    await this.login(login, password, saveCardToProfile);
    return this.getCurrentUserProfile({ jwtToken });
  }

  async socialLoginAndGetUserProfile(
    socialUID: string,
    socialEmail: string,
    saveCardToProfile?: boolean,
    jwtToken?: Token,
  ) {
    await this.socialLogin(socialUID, socialEmail, saveCardToProfile);
    return this.getCurrentUserProfile({ jwtToken });
  }

  async signUpAndGetUserProfile(input: SignUpInput, jwtToken?: Token) {
    await this.signUp(input);
    return this.getCurrentUserProfile({ jwtToken });
  }

  // Identities of social networks.

  getFacebookUserInfo(accessToken: string) {
    return this.call("GET FACEBOOK_USER_INFO_API", {
      query: { access_token: accessToken },
      read: facebookProfile,
      failure: unchanged,
    });
  }

  getGoogleUserInfo(accessToken: string) {
    return this.call("GET GOOGLE_USER_INFO_API", {
      query: { access_token: accessToken },
      read: googleProfile,
      failure: unchanged,
    });
  }

  performSocialLink(login: string, socialUID: string, socialMediaType: string) {
    return this.call<Envelope<unknown>>("POST SOCIAL_LINK", {
      body: { locale: this.client.locale, login, socialUID, socialEmail: login, socialMediaType },
      failure: unchanged,
    });
  }

  // The profile. Every change answers the whole new one.

  getCurrentUserProfile({ jwtToken }: { jwtToken?: Token }) {
    return this.call("GET PROFILE", { headers: bearer(jwtToken), read: userProfile });
  }

  addPhoneNumber = this.profileEdit("POST EDIT_PROFILE_PHONE", withoutPhoneId);
  updatePhoneNumber = this.profileEdit("PUT EDIT_PROFILE_PHONE", withoutPhoneId);
  updateEmailAddress = this.profileEdit("PUT EDIT_PROFILE_EMAIL");
  updateProfileName = this.profileEdit("PUT EDIT_PROFILE_NAME");
  updatePassword = this.profileEdit("PUT EDIT_PROFILE_PASSWORD");
  updatePreferredLocation = this.profileEdit("POST EDIT_PROFILE_FAV_LOCATION");
  updateDob = this.profileEdit("PUT EDIT_PROFILE_DOB");

  private profileEdit(request: Request, address?: (path: string) => string) {
    return ({ jwtToken, payload }: ProfileEdit) =>
      this.call(request, {
        address,
        headers: bearer(jwtToken),
        body: payload,
        read: userProfile,
      });
  }

  // Forms of the account, most of them for guests who can't sign in.

  updateProfile = this.accountForm("POST UPDATE_PROFILE");
  updateUserPassword = this.accountForm("POST CHANGE_PASSWORD");
  resetPasswordRequest = this.accountForm("POST RESET_PASSWORD_REQUEST");
  resetPassword = this.accountForm("POST RESET_PASSWORD");

  private accountForm(request: Request) {
    return (form: object, userId?: string) =>
      this.call(request, {
        query: { userId },
        body: {
          ...form,
          locale: this.client.locale,
          conceptCode: this.client.config.getConceptCode(),
        },
        read: succeeded,
        failure: unchanged,
      });
  }

  // Past orders.

  /** An empty list when they can't be had. */
  getOrderHistory(token?: Token) {
    return this.call("GET ORDER_HISTORY_API", { token, read: orderSummaries }).catch(() => []);
  }

  getProfileOrders(token?: Token) {
    return this.call("GET USER_PROFILE_ORDERS", { token, read: profileOrders });
  }

  /** Null when it can't be had. */
  getRecentOrderDetailsForNonLoggedinUser(orders: unknown[]) {
    return this.call("POST ORDER_DETAILS", {
      locale: true,
      query: { conceptCode: this.client.config.getConceptCode() },
      headers: retryOnTimeout,
      body: { ordersInfo: typedList("com.korvel.commerce.order.OrdersInfo", orders) },
      read: succeeded,
    }).catch(() => null);
  }

  rateVisit(feedback: object) {
    return this.call("POST RATE_YOUR_VISIT", {
      body: { ...feedback },
      read: (answer: { successResponse?: { feedbackSubmit?: unknown } }) => answer.successResponse,
      failure: unchanged,
    });
  }

  // Favourite restaurants.

  getFavoriteLocations(token: Token) {
    return this.call("GET PROFILE_FAVORITE_LOCATIONS", {
      headers: bearer(token),
      read: (answer: { favoriteRestaurants?: RestaurantRecord[] }) => answer.favoriteRestaurants,
    });
  }

  /** Resolves with the new list. */
  async updateFavoriteLocation({
    jwtToken,
    restaurantNum,
    favouriteLocationAction,
  }: FavoriteChange) {
    const headers = {
      ...bearer(jwtToken),
      [APIHeaders.X_Concept_Code]: this.client.config.getConceptCode() ?? "",
    };
    try {
      if (favouriteLocationAction === "add") await this.addToFavorites(headers, restaurantNum);
      if (favouriteLocationAction === "remove") {
        await this.removeFromFavorites(headers, restaurantNum);
      }
    } catch (failure) {
      throw new UIError(failure);
    }
    return this.getFavoriteLocations(jwtToken);
  }

  addToFavorites(headers: Record<string, string>, restaurantNum: string | number) {
    return this.call("POST ADD_RESTAURANT_TO_FAVORITES", {
      headers,
      body: { restaurantNum },
      read: refuseErrors,
      failure: unchanged,
    });
  }

  removeFromFavorites(headers: Record<string, string>, restaurantNumber: string | number) {
    return this.call("DELETE REMOVE_RESTAURANT_FROM_FAVORITES", {
      address: (path) => fillPath(path, { restaurantNumber }),
      locale: true,
      headers,
      read: refuseErrors,
      failure: unchanged,
    });
  }

  // Pages of the settings: "faq", "legal" and "privacy".

  /** Nothing when the page can't be had. */
  getSettings(type: string) {
    return this.call<SettingsPage>("GET GET_SETTING_DATA_API", {
      address: (path) => `${path}/${encodeURIComponent(type)}`,
      locale: true,
      query: { conceptCode: this.client.config.getConceptCode(), channel: "mobileapp" },
      failure: unchanged,
    }).catch((failure) => {
      logFailure(failure);
      return undefined;
    });
  }
  getSettingsList = this.getSettings;

  /** Opens what an earlier version of the app kept encrypted on the device. */
  async decryptLegacyEncryptedData(cipherText: string) {
    const { config } = this.client;
    const privateKey = config.getMessageEncryptionOpts()?.privateKey;
    const util = config.getMessageEncryptionUtil();
    if (!privateKey || !util?.decryptPayload) return null;
    try {
      return await util.decryptPayload(cipherText, privateKey);
    } catch (failure) {
      throw `unable to decrypt${failure}`;
    }
  }
}

/** The phone's id travels in the body. */
const withoutPhoneId = (path: string) => path.replace("/{phoneId}", "");

/** A build may give the sign-in's path two flags; which of them hold depends on the identity. */
const forPasswordSignIn = (path: string) =>
  path
    .replace("upgradeCommonCert=false", "upgradeCommonCert=true")
    .replace("commonCert=true", "commonCert=false");

const forSocialSignIn = (path: string) =>
  path
    .replace("upgradeCommonCert=true", "upgradeCommonCert=false")
    .replace("commonCert=false", "commonCert=true");

function profileOrders(answer: Envelope<ProfileOrders | undefined> & { statusCode?: number }) {
  if (Number(answer.statusCode) === 500) throw new Error("Unable to load order history");
  return answer.response ?? { totalordercount: 0, orderSummary: [] };
}
