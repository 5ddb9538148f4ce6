import { readServicesClock } from "vornix/foundation/services-clock";
import { fillPath } from "../address";
import { UIError } from "../errors/ui-error";
import { APIHeaders } from "../types/common-types";
import type { RestaurantRecord } from "../types/restaurant-types";
import type {
  ProfileOrders,
  ProfileRecord,
  SessionRecord,
  SettingsPage,
} from "../types/user-types";
import { logFailure } from "./log-failure";
import {
  bearer,
  type Envelope,
  type Manner,
  type Request,
  refuseErrors,
  retryOnTimeout,
  type Token,
  unchanged,
} from "./service";
import { typedList } from "./typed-records";
import { orderSummaries } from "./user/order-history";
import { sessionDetails } from "./user/session-details";
import { SignInService, succeeded } from "./user/sign-in-service";
import { userProfile } from "./user/user-profile";

interface Reply<Body> {
  data: Body;
}

type SessionResponse = Envelope<SessionRecord | undefined>;
type OrdersResponse = Envelope<ProfileOrders | undefined> & { statusCode?: number };

interface ProfileEdit {
  jwtToken: Token;
  payload: object;
}

interface FavoriteChange {
  jwtToken: Token;
  restaurantNum: string | number;
  favouriteLocationAction: "add" | "remove";
}

/** The guest's session and account. */
export class UserService extends SignInService {
  private _lastSessionDetailTimeStamp = 0;

  /** When session details were last received, in milliseconds; 0 if never. */
  get lastSessionDetailTimeStamp() {
    return this._lastSessionDetailTimeStamp;
  }

  getSessionDetails({ jwtToken, ...manner }: { jwtToken?: Token } & Manner) {
    return this.call("GET INIT_DETAILS", {
      ...manner,
      token: jwtToken,
      read: (data: SessionResponse, { headers }) => {
        readServicesClock(headers.date);
        return this._processInitDetails({ data });
      },
    });
  }

  _processInitDetails({ data }: Reply<SessionResponse>) {
    this._lastSessionDetailTimeStamp = Date.now();
    return sessionDetails(data.response);
  }

  // Changes of the profile. They resolve with the new profile.

  addPhoneNumber = this.profileEdit("POST EDIT_PROFILE_PHONE", withoutPhoneId);
  updatePhoneNumber = this.profileEdit("PUT EDIT_PROFILE_PHONE", withoutPhoneId);
  updateEmailAddress = this.profileEdit("PUT EDIT_PROFILE_EMAIL");
  updateProfileName = this.profileEdit("PUT EDIT_PROFILE_NAME");
  updatePassword = this.profileEdit("PUT EDIT_PROFILE_PASSWORD");
  updatePreferredLocation = this.profileEdit("POST EDIT_PROFILE_FAV_LOCATION");
  updateDob = this.profileEdit("PUT EDIT_PROFILE_DOB");

  processProfileResponse({ data }: Reply<Envelope<ProfileRecord>>) {
    return userProfile(data);
  }

  private profileEdit(request: Request, address?: (path: string) => string) {
    return ({ jwtToken, payload }: ProfileEdit) =>
      this.call(request, {
        address,
        headers: bearer(jwtToken),
        body: payload,
        read: userProfile,
      });
  }

  // Forms of the account. Only `updateProfile` needs the user's id.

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

  // Orders, favourites and other data

  /** Resolves with an empty list if the orders can't be loaded. */
  getOrderHistory(token?: Token) {
    return this.call("GET ORDER_HISTORY_API", { token, read: orderSummaries }).catch(() => []);
  }

  getProfileOrders(token?: Token) {
    return this.call("GET USER_PROFILE_ORDERS", { token, read: profileOrders });
  }

  _processProfileOrders({ data }: Reply<OrdersResponse>) {
    return profileOrders(data);
  }

  /** Resolves with null if the orders can't be loaded. */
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
      read: (body: { successResponse?: { feedbackSubmit?: unknown } }) => body.successResponse,
      failure: unchanged,
    });
  }

  getFavoriteLocations(token: Token) {
    return this.call("GET PROFILE_FAVORITE_LOCATIONS", {
      headers: bearer(token),
      read: (body: { favoriteRestaurants?: RestaurantRecord[] }) => body.favoriteRestaurants,
    });
  }

  /** Resolves with the new list of favourites. */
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

  /** Resolves with undefined if the page can't be loaded. */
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

  /** Decrypts data that an earlier version of the app has stored. */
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

/** The phone number's id belongs in the body, not in the path. */
const withoutPhoneId = (path: string) => path.replace("/{phoneId}", "");

function profileOrders(body: OrdersResponse) {
  if (Number(body.statusCode) === 500) throw new Error("Unable to load order history");
  return body.response ?? { totalordercount: 0, orderSummary: [] };
}
