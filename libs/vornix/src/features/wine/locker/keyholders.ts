import ApiServices from "vornix/api/api-services";
import { getEnvProps } from "vornix/foundation/environment";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import type { WineLocker } from "./wine-locker";
import type { LockerDetails, WineLockerModel } from "./wine-locker-model";

interface Invitation {
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  message?: string;
}

export const writeInvitation = (form: WineLockerModel, message?: string): Invitation => ({
  email: form.keyHolderEmail,
  firstName: form.keyHolderFirstName,
  lastName: form.keyHolderLastName,
  message,
});

export const addKeyholder = (store: WineLocker, invitation: Invitation) =>
  change(store, async (locker) => {
    const response = await invite(store, locker, invitation, Errors.ADD_KEYHOLDER);
    const { analyticsModel, userProfile } = store.rootStore.user;
    analyticsModel.dispatchWineLockerAddedKeyholder(userProfile?.userId);
    return response;
  });

export const removeKeyholder = (store: WineLocker, userID: string) =>
  change(store, (locker) => remove(store, locker, userID, Errors.REMOVE_KEYHOLDER));

/**
 * Replaces a keyholder by another person. If the new invitation fails, the former keyholder is
 * invited again. If it is unknown whether the invitation succeeded, the former keyholder isn't
 * invited, because both people might end up with a key.
 */
export const replaceKeyholder = (store: WineLocker, userID: string, invitation: Invitation) =>
  change(store, async (locker) => {
    const former = locker.lockerOwners?.find((owner) => owner.userID === userID);
    const email = invitation.email || placeholderAddress();
    await remove(store, locker, userID, Errors.UPDATE_KEYHOLDER);
    const [failure, response] = await handle(
      invite(store, locker, { ...invitation, email }, Errors.UPDATE_KEYHOLDER),
    );
    if (!failure) return response;
    if (former && !(failure instanceof UnknownOutcome))
      await ignoreFailure(invite(store, locker, former, failure));
    throw failure;
  });

/** The address if a keyholder is replaced by a person without an e-mail address. */
const placeholderAddress = () =>
  getEnvProps().KEYHOLDER_PLACEHOLDER_EMAIL ?? "keyholder@example.com";

async function change(store: WineLocker, work: (locker: LockerDetails) => Promise<unknown>) {
  const { wineLockerModel: model, ownLocker: locker } = store;
  const isSamePlace = store.watchPlace();
  model.updatingKeyHolder = true;
  try {
    const [failure, response] = await handle(work(locker));
    const [reloadFailure] = await handle(store.lockers.loadDetails(locker.lockerID, isSamePlace));
    if (failure ?? reloadFailure) throw failure ?? reloadFailure;
    return response;
  } finally {
    model.updatingKeyHolder = false;
  }
}

function invite(
  { access }: WineLocker,
  { lockerID }: LockerDetails,
  { email, firstName, lastName, message = "" }: Invitation,
  otherwise: Error,
) {
  const invitation = { invitees: [{ email, firstName, lastName }], lockerID, message };
  return access.ask((token) => ApiServices.WineLocker.addKeyholder(invitation, token), otherwise);
}

function remove(
  { access }: WineLocker,
  { lockerID, lockerOwners }: LockerDetails,
  userID: string,
  otherwise: Error,
) {
  const owner = lockerOwners?.find(({ lockerOwnerType }) => lockerOwnerType === "Primary");
  const keyholder = { userID, lockerOwnerID: owner?.userID, lockerID };
  return access.ask((token) => ApiServices.WineLocker.removeKeyholder(keyholder, token), otherwise);
}
