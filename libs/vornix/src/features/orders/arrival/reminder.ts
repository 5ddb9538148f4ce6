import type { Moment } from "moment";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { onPhoneClock, servicesNow } from "vornix/foundation/services-clock";
import { t } from "vornix/foundation/texts";
import { readAwaitedOrder } from "../check/awaited-order";

const reminderKey = storageKeys.GEOFENCE_NOTIFICATION_ID;

const reminder = () => ({
  title: t("notification.curbside_checkin.title", "Check in for your order!"),
  body: t(
    "notification.curbside_checkin.body",
    "Please confirm your parking spot to let us know you are here and your order will be out when it’s ready",
  ),
});

/** The reminder is shown from this many minutes before the pickup time to this many after it. */
const spanOf = ({ appAttributes }: MenuList) =>
  Number(appAttributes?.configs?.estimatedGeoFenceAlertThreshold) || 10;

const isToday = (pickup: Moment | null): pickup is Moment =>
  Boolean(pickup?.isSame(servicesNow(), "day"));

/**
 * Shows or schedules the reminder to check in. Does nothing if the pickup isn't today, or if the
 * time for the reminder is over.
 */
export async function remind(store: MenuList, pickup: Moment | null) {
  const { platformUtil } = store.rootStore;
  if (!isToday(pickup)) return;
  const span = spanOf(store);
  const due = pickup.clone().subtract(span, "minutes");
  if (due.isBefore(servicesNow())) {
    const isLate = pickup.clone().add(span, "minutes").isBefore(servicesNow());
    if (!isLate) await platformUtil.showLocalNotification(reminder());
    return;
  }
  // Replaces the reminder of an earlier arrival.
  await cancelStored(platformUtil);
  const id = await platformUtil.scheduleLocalNotification(reminder(), onPhoneClock(due.valueOf()));
  if (id) await platformUtil.saveInLocalStorage(reminderKey, id);
}

/** Cancels the reminder if it isn't due yet. Called when the guest leaves the geofence. */
export async function cancelReminder(store: MenuList, pickup: Moment | null) {
  if (!isToday(pickup)) return;
  const due = pickup.clone().subtract(spanOf(store), "minutes");
  if (!due.isBefore(servicesNow())) await cancelStored(store.rootStore.platformUtil);
}

/** Cancels the reminder after a check-in, unless the phone awaits another order. */
export async function endReminder(platformUtil: PlatformUtil, checkReference: string | null) {
  const awaited = await readAwaitedOrder(platformUtil);
  if (!awaited || awaited.checkReference === checkReference) await cancelStored(platformUtil);
}

async function cancelStored(platformUtil: PlatformUtil) {
  const id = await platformUtil.getFromLocalStorage(reminderKey);
  if (id) await platformUtil.cancelScheduledNotification(id);
}
