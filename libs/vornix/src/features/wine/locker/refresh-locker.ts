import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { reloadHistory } from "./locker-history";
import type { WineLocker } from "./wine-locker";

/** Reloads the guest's locker and its history in the background. */
export function refreshLocker(store: WineLocker) {
  const { lockerID } = store.wineLockerModel.wineLockerDetails ?? {};
  if (lockerID === undefined) return;
  void ignoreFailure(store.lockers.loadDetails(lockerID, store.watchPlace()));
  void ignoreFailure(reloadHistory(store));
}
