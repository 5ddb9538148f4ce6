import ApiServices from "vornix/api/api-services";
import { Errors } from "vornix/foundation/error-texts";
import type { WineLocker } from "./wine-locker";
import type { WineLockerModel } from "./wine-locker-model";

type WrittenGift = ReturnType<typeof writeGift>;

/** Copies the gift from the form, which may be cleared while the gift is being sent. */
export function writeGift(model: WineLockerModel) {
  const { gifteeEmail, recipientLockerID, recipientFirstName, recipientLastName } = model;
  return {
    recipient: gifteeEmail || String(recipientLockerID ?? ""),
    content: {
      lockerID: model.wineLockerDetails?.lockerID,
      giftMessage: model.giftMessage,
      ...(gifteeEmail
        ? { gifteeEmail, recipientFirstName, recipientLastName }
        : { recipientLockerID: Number(recipientLockerID) }),
    },
    wines: Object.values(model.selectedWinesForGift).map(({ lockerWineID, noOfBottles }) => ({
      lockerWineID,
      noOfBottles,
    })),
  };
}

/**
 * Sends each wine by its own request. After a failure, a new try for the same recipient skips the
 * bottles that are known to be sent.
 */
export async function sendGift(store: WineLocker, { recipient, content, wines }: WrittenGift) {
  if (!recipient) throw Errors.WINE_LOCKER_CREATE_GIFT;
  const sent = store.wineLockerModel.bottlesSentTo(recipient);
  const { userID: gifterUserID } = await store.access.guest();
  for (const { lockerWineID, noOfBottles } of wines) {
    const bottleCount = noOfBottles - (sent.get(lockerWineID) ?? 0);
    if (bottleCount <= 0) continue;
    const gift = { gifterUserID, ...content, bottleCount, lockerWineIDs: [lockerWineID] };
    await store.access.ask(
      (token) => ApiServices.WineLocker.createGift(gift, token),
      Errors.WINE_LOCKER_CREATE_GIFT,
    );
    sent.set(lockerWineID, noOfBottles);
  }
  sent.clear();
  const { analyticsModel, userProfile } = store.rootStore.user;
  analyticsModel.dispatchWineLockerGiftItem(userProfile?.userId);
}
