import ApiServices from "vornix/api/api-services";
import { Errors } from "vornix/foundation/error-texts";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import type { WineLocker } from "./wine-locker";

/** Calls the lockers' service, which identifies the guest by its own token. */
export class LockerAccess {
  constructor(private readonly store: WineLocker) {}

  async ask<Result>(call: (token?: string) => Promise<Result>, otherwise: Error) {
    const { token } = await this.guest();
    return responseOf(call(token), otherwise);
  }

  /**
   * Returns the guest's account at the service. Requests the account only if it isn't known yet.
   */
  async guest() {
    return this.store.wineLockerModel.guestAuthDetails ?? this.authenticate();
  }

  /** Forgets the guest's account. */
  forget() {
    this.authenticate.forget();
    this.store.wineLockerModel.guestAuthDetails = undefined;
  }

  readonly authenticate = sharedRun(async () => {
    const { user } = this.store.rootStore;
    const { login, userId, firstName, lastName, defaultPhone } = user.userProfile ?? {};
    const guest = await responseOf(
      ApiServices.WineLocker.guestAuthentication({
        email: login,
        firstName,
        externalAccountID: userId,
        lastName,
        username: login,
        phoneNumber: defaultPhone?.phoneNumber,
      }),
      Errors.WINE_LOCKER_GUEST_AUTHENTICATION,
    );
    if (!guest?.token) throw Errors.WINE_LOCKER_GUEST_AUTHENTICATION;
    if (user.userProfile?.userId === userId) this.store.wineLockerModel.guestAuthDetails = guest;
    return guest;
  });
}

export async function responseOf<Result>(call: Promise<Result>, otherwise: Error): Promise<Result> {
  const [failure, response] = await handle(call);
  if (failure instanceof UnknownOutcome) throw failure;
  if (failure) throw ApiServices.Common.checkAndGetErrorDescription(failure) ?? otherwise;
  return response;
}
