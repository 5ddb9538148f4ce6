import type { Root } from "./root";

const moment = 1500;
const fiveMinutes = 5 * 60 * 1000;
const fifteenMinutes = 15 * 60 * 1000;

/**
 * What happens when the app comes back: nothing after a moment, fresh prices and times after
 * minutes, a new start after a quarter of an hour.
 */
export async function returnToForeground(root: Root, state: string) {
  if (root.initInProgress) return;
  const now = Date.now();
  const away = root.lastPauseTimeStamp === null ? 0 : now - root.lastPauseTimeStamp;
  if (state === "active") void root.common.trackSession();

  if (state !== "active" || away <= moment) {
    root.lastPauseTimeStamp = now;
    return;
  }
  if (away > fifteenMinutes) return root.reloadApp({ disableAutoLogin: false });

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
