import type { Analytics, NotificationType } from "vornix/core/platform-util";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";

/** Whoever acts on messages: the root store. */
interface Receiver {
  platformUtil: Pick<Analytics, "dispatchEvent">;
  onDeviceNotification(notification: NotificationType): unknown;
}

/**
 * Hands every push message, and every notification that the guest presses, to the root store. It
 * is installed as the app's code loads, because a message may have woken the app. `lead` may hold them
 * back until the screens stand that they lead to.
 */
export async function receivePushMessages(
  { push, notificationCentre }: Pick<Device, "push" | "notificationCentre">,
  root: Receiver,
  lead: (open: () => Promise<void>) => unknown = (open) => open(),
) {
  const report = (name: string) => root.platformUtil.dispatchEvent("AnalyticsEvent", name, {});

  const handOn = async (notification: NotificationType) => {
    try {
      await root.onDeviceNotification(notification);
    } catch (failure) {
      logFailure("Error processing received message:", failure);
    }
  };

  push.onMessage(async (message) => lead(() => handOn(message)));
  notificationCentre.onPress((notification) => {
    report("PushNotificationOpened");
    void lead(() => handOn(notification));
    report("PushNotificationReceived");
  });

  try {
    const opening = await notificationCentre.getOpeningNotification();
    if (opening) await handOn(opening);
  } catch (failure) {
    logFailure("Error during initialization:", failure);
  }
}
