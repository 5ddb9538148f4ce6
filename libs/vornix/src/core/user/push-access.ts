import { PushNotificationAuthorizationStatus as Status } from "vornix/foundation/permission-status";
import { storageKeys } from "../persistence/storage-keys";
import type { PushStatus } from "../platform-util";
import { attempt } from "./attempt";
import type { User } from "./user";

const tokenKey = storageKeys.PUSH_NOTIFICATIONS_TOKEN;

/** Updates the push permission. A fresh install asks for it even if it is denied. */
export async function readPushAccess(user: User) {
  const { platformUtil } = user.rootStore;
  const isFreshInstall = await platformUtil.isFreshInstall();
  const status = await platformUtil.getPushNotificationsPermissions();
  await applyPushStatus(user, status, isFreshInstall);
}

/** Requests the push permission if needed, then updates the stored push token. */
export async function applyPushStatus(user: User, given: PushStatus, askIfDenied: boolean) {
  const { platformUtil } = user.rootStore;
  const mayAsk = given === Status.NOT_DETERMINED || (given === Status.DENIED && askIfDenied);
  const status = mayAsk ? await platformUtil.requestPushNotificationsPermission() : given;
  user.pushNotificationAuthorizationStatus = status;

  if (status === Status.AUTHORIZED) {
    // Not awaited: if the push service can't be reached, this takes long or never ends.
    void attempt("register for push messages", keepPushToken(user));
  } else if (status === Status.DENIED || status === Status.PROVISIONAL) {
    await platformUtil.removeFromLocalStorage(tokenKey);
  }
}

async function keepPushToken(user: User) {
  const { platformUtil } = user.rootStore;
  const token = await platformUtil.registerForPushNotifications();
  const isWanted = user.pushNotificationAuthorizationStatus === Status.AUTHORIZED;
  if (!token || !isWanted || token === (await platformUtil.getFromLocalStorage(tokenKey))) return;
  await platformUtil.saveInLocalStorage(tokenKey, token);
}
