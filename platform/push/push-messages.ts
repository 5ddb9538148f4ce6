import type { Analytics, NotificationType } from "vornix/core/platform-util";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";

/** The part of the root store that handles messages. */
interface Receiver {
  platformUtil: Pick<Analytics, "dispatchEvent">;
  onDeviceNotification(notification: NotificationType): unknown;
}

/**
 * Passes push messages and pressed notifications to the root store. Call this while the app's code
 * loads, because a message may have woken the app. `whenReady` can delay messages until the screens
 * are mounted.
 */
export async function receivePushMessages(
  { push, notificationCentre }: Pick<Device, "push" | "notificationCentre">,
  root: Receiver,
  whenReady: (open: () => Promise<void>) => unknown = (open) => open(),
) {
  const report = (name: string) => root.platformUtil.dispatchEvent("AnalyticsEvent", name, {});

  const forward = async (notification: NotificationType) => {
    try {
      await root.onDeviceNotification(notification);
    } catch (failure) {
      logFailure("Error processing received message:", failure);
    }
  };

  push.onMessage(async (message) => whenReady(() => forward(message)));
  notificationCentre.onPress((notification) => {
    report("PushNotificationOpened");
    void whenReady(() => forward(notification));
    report("PushNotificationReceived");
  });

  try {
    const opening = await notificationCentre.getOpeningNotification();
    if (opening) await forward(opening);
  } catch (failure) {
    logFailure("Error during initialization:", failure);
  }
}
