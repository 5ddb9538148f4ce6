import type { Notifications, NotificationType } from "vornix/core/platform-util";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import {
  CapabilityPermissionStatus,
  PushNotificationAuthorizationStatus,
} from "vornix/foundation/permission-status";
import type { Device } from "../device/device";
import type { NotificationPayload } from "../device/notifications";
import { logFailure } from "../log-failure";

/** Android's API level from which the app asks for permission to show notifications. */
const VER_12L = 32;

const channel = { id: "default", name: "Default Channel" };

/** Push registration, local notifications, and the permissions for notifications and biometrics. */
export function notifications(device: Device): Notifications {
  const { system, notificationCentre, push, sensor, analytics } = device;

  const permissionOr = async (
    what: string,
    read: () => ReturnType<Notifications["getPushNotificationsPermissions"]>,
  ) => {
    const [failure, status] = await handle(read());
    if (!failure) return status;
    logFailure(what, failure);
    return PushNotificationAuthorizationStatus.DENIED;
  };

  const prepare = async (record: NotificationType) => {
    const payload = createNotificationPayload(record);
    if (system.os !== "android") return payload;
    const [failure] = await handle(notificationCentre.createChannel(channel));
    if (failure) logFailure("Error creating notification channel:", failure);
    return failure ? payload : { ...payload, channelId: channel.id };
  };

  return {
    requestPushNotificationsPermission: async () =>
      system.os === "android" && system.apiLevel < VER_12L
        ? PushNotificationAuthorizationStatus.AUTHORIZED
        : permissionOr("Error requesting push notification permission:", () =>
            notificationCentre.requestPermission(),
          ),
    getPushNotificationsPermissions: () =>
      permissionOr("Error getting push notification permissions:", () =>
        notificationCentre.getPermission(),
      ),
    async registerForPushNotifications() {
      await push.register();
      const [, token] = await handle(push.getToken());
      if (token) analytics.setPushIdentifier(token);
      return token || undefined;
    },
    async requestBiometricPermission() {
      const { GRANTED, DENIED, UNAVAILABLE } = CapabilityPermissionStatus;
      if (!(await sensor.hasHardware())) return UNAVAILABLE;
      // Android grants the biometric permission at installation, iPhones ask at the first prompt.
      if (system.os === "android") return GRANTED;
      return (await sensor.authenticate("Please authenticate", "CANCEL")) ? GRANTED : DENIED;
    },

    async showLocalNotification(record) {
      const [failure, id] = await handle(
        prepare(record).then((payload) => notificationCentre.show(payload)),
      );
      if (failure) logFailure("Error showing local notification:", failure);
      return id;
    },
    async scheduleLocalNotification(record, timestamp) {
      const [failure, id] = await handle(
        prepare(record).then((payload) => notificationCentre.schedule(payload, timestamp)),
      );
      if (failure) logFailure("Error scheduling local notification:", failure);
      return id;
    },
    async cancelScheduledNotification(id) {
      if (!id) return Logger.log("Attempted to cancel notification with empty ID");
      try {
        const scheduled = await notificationCentre.getScheduledIds();
        if (scheduled.includes(id)) await notificationCentre.cancelScheduled(id);
        else Logger.log(`No pending notification found with ID: ${id}`);
      } catch (failure) {
        logFailure("Error cancelling scheduled notification:", failure);
      }
    },
  };
}

function createNotificationPayload({ remote: _, ...record }: NotificationType) {
  const given = Object.entries(record).filter(([, value]) => value !== undefined && value !== null);
  return { sound: "default", ...Object.fromEntries(given) } as NotificationPayload;
}
