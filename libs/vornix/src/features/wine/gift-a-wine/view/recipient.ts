import type { Locker } from "vornix/api/types/wine-locker-types";
import type { WineLockerModel } from "../../locker/wine-locker-model";

/** Returns true if the gift has a recipient, by e-mail or by locker, whichever was chosen last. */
export const hasRecipient = (model: WineLockerModel) =>
  model.addRecipientActiveSection === "EMAIL"
    ? !model.errors.gifteeEmail
    : Boolean(model.recipientLockerID);

/** Switches the gift to a recipient by e-mail. */
export function chooseEmail(model: WineLockerModel) {
  // The name may be that of the locker's owner.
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
