import type { Root } from "./root";

const shortAbsence = 1500;
const fiveMinutes = 5 * 60 * 1000;
const fifteenMinutes = 15 * 60 * 1000;

/**
 * Called when the app's state changes, at the time `now`. When the app returns, its stores refresh
 * themselves, unless it was away for only a moment. After five minutes it also loads the session
 * and the pickup times, and after a quarter of an hour it reloads.
 */
export async function returnToForeground(root: Root, state: string, now = Date.now()) {
  if (state !== "active") {
    // Also while stores load: the time away is counted from here.
    root.lastPauseTimeStamp = now;
    return;
  }
  if (root.initInProgress) return;
  const away = root.lastPauseTimeStamp === null ? 0 : now - root.lastPauseTimeStamp;
  void root.common.trackSession();
  if (away <= shortAbsence) {
    root.lastPauseTimeStamp = now;
    return;
  }
  if (away > fifteenMinutes) {
    root.mustRecogniseGuest = true;
    return root.reloadApp({ disableAutoLogin: false });
  }

  if (away > fiveMinutes) {
    await root.user.refreshSessionDetails();
    if (root.user.sessionDetails?.restaurantDetails?.restaurantId) {
      await root.menuList?.fetchTimes?.();
    }
  }
  await root.user.whenAppActive();
  await Promise.allSettled(
    [root.menuList, root.curbside, root.waitListVisibility].map((store) =>
      store?.whenAppActive?.(),
    ),
  );
}
