import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { dateOf } from "vornix/api/services/user/session-details";
import type { CommerceOrder, PickupConfirmation } from "vornix/api/types/order-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import type { User } from "./user";

/** What the servers answer when an order, its restaurant or its time changes. */
export interface OrderAnswer {
  order?: Partial<CommerceOrder>;
  pickupLocationTimeConfirmation?: PickupConfirmation;
  isAsapSelected?: boolean;
}

/**
 * Asks the server how it sees the session. Requests may overlap: an answer is shown unless that of
 * a later request came before it.
 */
export class SessionLoader {
  private asked = 0;
  private shown = 0;

  constructor(private readonly user: User) {}

  refresh = async () => {
    const [details, isNewest] = await this.load();
    if (!isNewest) return;
    this.user.sessionDetails = details;
    this.user.analyticsModel.setSessionDetails(details);
  };

  /** Shows a guest who has just signed in. */
  async begin(profile: UserProfile) {
    const { loginModal, analyticsModel } = this.user;
    loginModal.promptBiometricAuth = false;
    const [details, isNewest] = await this.load();
    runInAction(() => {
      if (loginModal.userSelectedProfilePicture?.email !== profile.login) {
        loginModal.userSelectedProfilePicture = null;
        analyticsModel.setSessionDetails(details);
      }
      if (isNewest) this.user.sessionDetails = details;
      this.user.userProfile = profile;
      this.user.isAuthenticated = true;
      loginModal.disableAutoLogin = false;
    });
  }

  private async load(): Promise<[details: SessionDetails, isNewest: boolean]> {
    const mine = ++this.asked;
    const { user } = this;
    const askAs = (jwtToken: string | null) => ApiServices.User.getSessionDetails({ jwtToken });
    const token = await user.getTokenSilentIfLoggedIn();
    let details = await askAs(token);
    if (!token && user.rootStore.platformUtil.isUserLoggedIn()) {
      // The token could not be renewed for want of a connection, which there is again.
      const renewed = await user.getTokenSilentIfLoggedIn();
      if (renewed) details = await askAs(renewed);
    }
    const isNewest = mine > this.shown;
    if (isNewest) this.shown = mine;
    return [details, isNewest];
  }
}

/** The session with what an order's answer says of it; what the answer leaves out stays. */
export function withOrder(
  session: SessionDetails | null,
  { order = {}, pickupLocationTimeConfirmation, isAsapSelected }: OrderAnswer,
): SessionDetails {
  const current = session?.orderContext;
  const pickup = dateOf(order.pickupDate, order.pickupTime);
  const changes = given({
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
    ...given({ asapSelected: isAsapSelected }),
    orderContext: {
      ...current,
      ...changes,
      showCalories: current?.showCalories ?? true,
      actualPickupDateTime: pickup,
      updated_EDateTime: pickup,
    },
  } as SessionDetails;
}

const given = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
