import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { dateOf } from "vornix/api/services/user/session-details";
import type { CommerceOrder, PickupConfirmation } from "vornix/api/types/order-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import { ResponseOrder } from "vornix/foundation/guards/response-order";
import { silentToken } from "./identity-sign-in";
import type { User } from "./user";

/** The response to a change of an order. */
export interface OrderResponse {
  order?: Partial<CommerceOrder>;
  pickupLocationTimeConfirmation?: PickupConfirmation;
  isAsapSelected?: boolean;
}

/** Loads the session from the services. Requests may overlap. */
export class SessionLoader {
  private readonly requests = new ResponseOrder();
  /** Counts the changes of the order. */
  private changes = 0;

  constructor(private readonly user: User) {}

  refresh = async () => {
    const [details, mayStore] = await this.load();
    if (!mayStore) return;
    this.show(details);
    this.user.analyticsModel.setSessionDetails(details);
  };

  /** Loads the session of a guest who has just signed in. */
  async begin(profile: UserProfile) {
    const { loginModal, analyticsModel } = this.user;
    loginModal.promptBiometricAuth = false;
    const [details, mayStore] = await this.load();
    runInAction(() => {
      if (loginModal.userSelectedProfilePicture?.email !== profile.login) {
        loginModal.userSelectedProfilePicture = null;
        if (mayStore) analyticsModel.setSessionDetails(details);
      }
      if (mayStore) this.show(details);
      this.user.userProfile = profile;
      this.user.isAuthenticated = true;
      loginModal.disableAutoLogin = false;
    });
  }

  /** Sets the session, and `accountOrderRestaurant` if a sign-in has changed the restaurant. */
  private show(details: SessionDetails) {
    const { user } = this;
    const before = user.sessionDetails;
    const placeBefore = before?.restaurantDetails?.restaurantNumber;
    const place = details.restaurantDetails?.restaurantNumber;
    const hasSignedIn = before?.profile?.transient && !details.profile?.transient;
    runInAction(() => {
      if (hasSignedIn && placeBefore && place !== placeBefore) user.accountOrderRestaurant = place;
      user.sessionDetails = details;
    });
  }

  /** Sessions that are still loading may not include a change, so they load again. */
  noteChange() {
    this.changes += 1;
  }

  keepOrder(response: OrderResponse) {
    this.noteChange();
    this.user.sessionDetails = withOrder(this.user.sessionDetails, response);
  }

  /**
   * Loads again if the order has changed meanwhile, because the response may not include the
   * change.
   */
  private async load(): Promise<[details: SessionDetails, mayStore: boolean]> {
    const request = this.requests.start();
    const { user, changes } = this;
    const askAs = (jwtToken: string | null) => ApiServices.User.getSessionDetails({ jwtToken });
    const token = await silentToken(user);
    let details = await askAs(token);
    if (!token && user.rootStore.platformUtil.isUserLoggedIn()) {
      // Renewing the token may have failed because of a lost connection. Tries once more.
      const renewed = await silentToken(user);
      if (renewed) details = await askAs(renewed);
    }
    if (changes !== this.changes) return this.load();
    return [details, request.mayStore()];
  }
}

/** Merges an order's response into the session. */
export function withOrder(
  session: SessionDetails | null,
  { order = {}, pickupLocationTimeConfirmation, isAsapSelected }: OrderResponse,
): SessionDetails {
  const current = session?.orderContext;
  const pickup = dateOf(order.pickupDate, order.pickupTime);
  const changes = withoutUndefined({
    orderTypeValue: order.orderType,
    orderId: order.orderId,
    itemCount: order.commerceItems?.[0]?.quantity,
    actualPickupDate: order.pickupDate,
    actualPickupTime: order.pickupTime,
    pickupLocationTimeConfirmation: pickupLocationTimeConfirmation && {
      ...current?.pickupLocationTimeConfirmation,
      ...pickupLocationTimeConfirmation,
    },
  });
  return {
    ...session,
    ...withoutUndefined({ asapSelected: isAsapSelected }),
    orderContext: {
      ...current,
      ...changes,
      showCalories: current?.showCalories ?? true,
      actualPickupDateTime: pickup,
      updated_EDateTime: pickup,
    },
  } as SessionDetails;
}

const withoutUndefined = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
