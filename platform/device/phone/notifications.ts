import * as Notifications from "expo-notifications";
import { defineTask } from "expo-task-manager";
import { AppState, Platform } from "react-native";
import type { NotificationType } from "vornix/core/platform-util";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import { logFailure } from "../../log-failure";
import type { NotificationCentre, NotificationPayload, PushService } from "../notifications";
import { isPush, toNotificationType } from "./notification-record";

const { AUTHORIZED, DENIED, NOT_DETERMINED, PROVISIONAL } = PushNotificationAuthorizationStatus;

const iosStatuses: Record<number, PushNotificationAuthorizationStatus> = {
  [Notifications.IosAuthorizationStatus.AUTHORIZED]: AUTHORIZED,
  [Notifications.IosAuthorizationStatus.NOT_DETERMINED]: NOT_DETERMINED,
  [Notifications.IosAuthorizationStatus.PROVISIONAL]: PROVISIONAL,
};

function toStatus({ ios, granted, status }: Notifications.NotificationPermissionsStatus) {
  if (ios) return iosStatuses[ios.status] ?? DENIED;
  if (granted) return AUTHORIZED;
  return status === "undetermined" ? NOT_DETERMINED : DENIED;
}

const post = (
  { id, title, subtitle, body, data, sound, badgeCount }: NotificationPayload,
  trigger: Notifications.NotificationTriggerInput,
) =>
  Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, subtitle, body, data, sound, badge: badgeCount },
    trigger,
  });

export const notificationCentre: NotificationCentre = {
  getPermission: () => Notifications.getPermissionsAsync().then(toStatus),
  requestPermission: () => Notifications.requestPermissionsAsync().then(toStatus),
  async createChannel({ id, name }) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.HIGH,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
      enableVibrate: true,
    });
  },
  show: (payload) => post(payload, payload.channelId ? { channelId: payload.channelId } : null),
  schedule: (payload, date) =>
    post(payload, {
      type: Notifications.SchedulableTriggerInputTypes.DATE,
      date,
      channelId: payload.channelId,
    }),
  async getScheduledIds() {
    const scheduled = await Notifications.getAllScheduledNotificationsAsync();
    return scheduled.map(({ identifier }) => identifier);
  },
  cancelScheduled: Notifications.cancelScheduledNotificationAsync,
  dismiss: Notifications.dismissNotificationAsync,
  async getOpeningNotification() {
    const press = await Notifications.getLastNotificationResponseAsync();
    await Notifications.clearLastNotificationResponseAsync();
    return press && toNotificationType(press.notification);
  },
  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((press) =>
      listener(toNotificationType(press.notification)),
    );
    return () => subscription.remove();
  },
};

const MESSAGE_TASK_ID = "PUSH_MESSAGE_TASK_ID";

/**
 * In the foreground, shows only the app's own notifications. Push messages go to the listener
 * instead.
 */
Notifications.setNotificationHandler({
  async handleNotification({ request }) {
    const isOwn = !isPush(request.trigger);
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: true,
    };
  },
});

export const pushService: PushService = {
  /** Requesting the token also registers the phone. */
  async register() {
    await Notifications.getDevicePushTokenAsync();
  },
  getToken: async () => (await Notifications.getDevicePushTokenAsync()).data,
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) => {
      if (isPush(notification.request.trigger)) void listener(toNotificationType(notification));
    });
    listenInBackground(listener);
    return () => subscription.remove();
  },
};

/** Lets messages wake the app. The task must be defined while the app's code loads. */
function listenInBackground(listener: (message: NotificationType) => Promise<unknown>) {
  defineTask<Notifications.NotificationTaskPayload>(MESSAGE_TASK_ID, async ({ data }) => {
    if ("actionIdentifier" in data) return;
    // In Android's foreground, the other listener gets the same message.
    if (Platform.OS === "android" && AppState.currentState === "active") return;
    await listener({ data: data.data as Record<string, string> });
  });
  Notifications.registerTaskAsync(MESSAGE_TASK_ID).catch((failure) =>
    logFailure("Messages won't wake the app:", failure),
  );
}
