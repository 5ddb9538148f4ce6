import { handle } from "vornix/foundation/handle";
import type { WineLocker } from "./wine-locker";

/** Reloads the guest's locker in the background. */
export function refreshLocker(store: WineLocker) {
  const { lockerID } = store.wineLockerModel.wineLockerDetails ?? {};
  if (lockerID !== undefined) void handle(store.lockers.loadDetails(lockerID, store.watchPlace()));
}
