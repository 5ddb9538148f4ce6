import { expect, it } from "vitest";
import type { NotificationType } from "vornix/core/platform-util";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";
import { receivePushMessages } from "./push-messages";

it("messages and pressed notifications reach the root store, even after one has failed", async () => {
  const device = createMemoryDevice();
  const received: (string | undefined)[] = [];
  device.notificationCentre.getOpeningNotification = async () => {
    throw new Error("The system doesn't know");
  };
  await receivePushMessages(device, {
    platformUtil: createAppUtil(device),
    async onDeviceNotification({ title }: NotificationType) {
      received.push(title);
      if (title === "Gone") throw new Error("There is no such order");
    },
  });

  device.push.receive({ title: "Gone" });
  device.phone.notifications = "granted";
  const id = await device.notificationCentre.show({ title: "Ready", sound: "default" });
  device.notificationCentre.press(id);

  expect(received).toEqual(["Gone", "Ready"]);
  expect(device.analytics.events.map(({ name }) => name)).toEqual([
    "PushNotificationOpened",
    "PushNotificationReceived",
  ]);
});
