import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import {
  Add,
  ConsumeStatus,
  type LockerHistory,
  type LockerWine,
} from "vornix/api/types/wine-locker-types";
import { Errors } from "vornix/foundation/error-texts";
import { countBottle, countBottles } from "./count-bottles";
import type { WineLocker } from "./wine-locker";
import type { HistoryRow, WineLockerModel } from "./wine-locker-model";

/** Loads the history of the guest's locker, unless it is loaded already. */
export async function loadHistory(store: WineLocker) {
  if (!store.wineLockerModel.lockerAllHistory) await fetchHistory(store);
}

/** Loads the history again after a change, but only if it is loaded already. */
export async function reloadHistory(store: WineLocker) {
  if (store.wineLockerModel.lockerAllHistory) await fetchHistory(store);
}

async function fetchHistory(store: WineLocker) {
  const model = store.wineLockerModel;
  const { lockerID } = store.ownLocker;
  const history = await store.access.ask(
    (token) => ApiServices.WineLocker.getWineLockerHistory(lockerID, token),
    Errors.WINE_LOCKER_HISTORY,
  );
  if (history && model.wineLockerDetails?.lockerID === lockerID) showHistory(model, history);
}

const wineOf = ({ venueWineID }: LockerWine) => venueWineID;

export const countEntry = (rows: HistoryRow[], entry: LockerWine): HistoryRow[] =>
  countBottle(rows, entry, wineOf);

export function showHistory(model: WineLockerModel, history: LockerHistory) {
  const wineHistory = history.wineHistory ?? [];
  const rows = (bottles: LockerWine[]) => countBottles(bottles, wineOf);
  runInAction(() => {
    model.lockerAllHistory = rows(wineHistory);
    model.lockerConsumedHistory = rows(
      wineHistory.filter(({ consumeStatus }) => consumeStatus === ConsumeStatus.Confirmed),
    );
    model.lockerPurchasedHistory = rows(
      wineHistory.filter(({ addStatus }) => addStatus !== Add.Denied),
    );
    model.lockerSentGifts = history.giftHistory ?? [];
    model.lockerReceivedGifts = history.receivedGiftHistory ?? [];
  });
}

export function forgetHistory(model: WineLockerModel) {
  runInAction(() => {
    model.lockerAllHistory = undefined;
    model.lockerConsumedHistory = undefined;
    model.lockerPurchasedHistory = undefined;
    model.lockerSentGifts = undefined;
    model.lockerReceivedGifts = undefined;
  });
}
