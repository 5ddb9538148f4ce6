import type { Root } from "./root";

const shortAbsence = 1500;
const fiveMinutes = 5 * 60 * 1000;
const fifteenMinutes = 15 * 60 * 1000;

/**
 * When the app pauses, notes the time. When it returns, updates what may be out of date, or reloads
 * the app after a long absence.
 */
export async function returnToForeground(root: Root, state: string, now = Date.now()) {
  if (state !== "active") {
    // The time away counts from here, even if stores are loading.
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
