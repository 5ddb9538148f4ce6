import { expect, test, vi } from "vitest";
import { PushNotificationAuthorizationStatus as Status } from "vornix/foundation/permission-status";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

test.each([
  { os: "android", apiLevel: 31, asked: 0 },
  { os: "android", apiLevel: 32, asked: 1 },
  { os: "ios", apiLevel: 0, asked: 1 },
] as const)(
  "the permission dialog opens on iOS, and on Android from API level 32 on: $os $apiLevel",
  async (system) => {
    const device = createMemoryDevice(system);
    const bridge = createAppUtil(device);
    expect(await bridge.requestPushNotificationsPermission()).toBe(Status.AUTHORIZED);
    expect(device.prompts).toHaveLength(system.asked);
  },
);

test("errors of the notification centre don't reach the caller", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const fail = () => Promise.reject(new Error("no such service"));
  vi.spyOn(device.notificationCentre, "getPermission").mockImplementation(fail);
  vi.spyOn(device.notificationCentre, "show").mockImplementation(fail);
  vi.spyOn(device.notificationCentre, "getScheduledIds").mockImplementation(fail);
  expect(await bridge.getPushNotificationsPermissions()).toBe(Status.DENIED);
  expect(await bridge.showLocalNotification({ title: "Hello" })).toBeUndefined();
  await bridge.cancelScheduledNotification("id");
});

test("a scheduled notification is shown when due, unless it was cancelled", async () => {
  const device = createMemoryDevice({ os: "android" });
  device.phone.notifications = "granted";
  const bridge = createAppUtil(device);
  const later = Date.now() + 60_000;
  const record = { title: "Table for two", body: "In an hour", data: undefined, badgeCount: 1 };
  const kept = await bridge.scheduleLocalNotification(record, later);
  await bridge.cancelScheduledNotification(await bridge.scheduleLocalNotification(record, later));
  await bridge.cancelScheduledNotification("long gone");

  const now = await bridge.showLocalNotification({ title: "Here already" });
  expect(device.phone.shown).toMatchObject([{ id: now, notification: { title: "Here already" } }]);
  await device.notificationCentre.dismiss(now ?? "");

  device.notificationCentre.showDue(later);
  expect(device.phone.shown).toEqual([
    {
      id: kept,
      timestamp: later,
      notification: {
        title: "Table for two",
        body: "In an hour",
        badgeCount: 1,
        sound: "default",
        channelId: "default",
      },
    },
  ]);
});

test("registering for push messages passes the token to analytics", async () => {
  const device = createMemoryDevice();
  const token = await createAppUtil(device).registerForPushNotifications();
  expect(device.analytics.pushIdentifier).toBe(token);
});
