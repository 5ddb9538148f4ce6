import { handle } from "vornix/foundation/handle";
import type { WineLocker } from "./wine-locker";

/** Looks again, unnoticed, what lies in the guest's locker: bottles have come or gone. */
export function refreshLocker(store: WineLocker) {
  const { lockerID } = store.wineLockerModel.wineLockerDetails ?? {};
  if (lockerID !== undefined) void handle(store.lockers.loadDetails(lockerID, store.watchPlace()));
}
