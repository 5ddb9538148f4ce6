import type { Locker } from "vornix/api/types/wine-locker-types";
import type { WineLockerModel } from "../../locker/wine-locker-model";

/** Whether the gift has somebody to go to, in the way that the guest chose last. */
export const hasRecipient = (model: WineLockerModel) =>
  model.addRecipientActiveSection === "EMAIL"
    ? !model.errors.gifteeEmail
    : Boolean(model.recipientLockerID);

/** From now on the gift goes out by e-mail. */
export function chooseEmail(model: WineLockerModel) {
  // The names were those of the locker's owner.
  if (model.recipientLockerID) forgetNames(model);
  model.addRecipientActiveSection = "EMAIL";
  model.recipientLockerID = undefined;
}

export function forgetNames(model: WineLockerModel) {
  model.recipientFirstName = undefined;
  model.recipientLastName = undefined;
}

export function chooseLocker(model: WineLockerModel, { lockerID, lockerOwners }: Locker) {
  const owner = lockerOwners?.find(({ lockerOwnerType }) => lockerOwnerType === "Primary");
  model.addRecipientActiveSection = "LOCKER_MEMBER";
  model.gifteeEmail = undefined;
  model.recipientLockerID = lockerID;
  model.recipientFirstName = owner?.firstName;
  model.recipientLastName = owner?.lastName;
}
