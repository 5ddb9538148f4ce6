import type { Notification } from "expo-notifications";
import { expect, test } from "vitest";
import { toNotificationType } from "./notification-record";

const request = (content: object, trigger: object | null) =>
  ({ date: 0, request: { identifier: "shown-1", content, trigger } }) as unknown as Notification;

test("local notifications and messages of both push services convert to one type", () => {
  const content = {
    title: "Ready",
    subtitle: null,
    body: "Table 7",
    badge: null,
    sound: "default",
  };
  expect(toNotificationType(request({ ...content, data: { a: "1" } }, null))).toMatchObject({
    id: "shown-1",
    title: "Ready",
    data: { a: "1" },
    sound: "default",
  });

  const fromApple = {
    type: "push",
    payload: { "gcm.message_id": "m1", aps: { sound: "bell.caf", "content-available": 1 } },
  };
  expect(toNotificationType(request({ ...content, badge: 3 }, fromApple))).toMatchObject({
    id: "m1",
    badgeCount: 3,
    sound: "bell.caf",
    remote: { messageId: "m1", mutableContent: 0, contentAvailable: 1 },
  });

  const fromGoogle = {
    type: "push",
    remoteMessage: {
      messageId: "m2",
      from: "42",
      data: { order: "7" },
      notification: { notificationCount: 0, sound: "bell" },
    },
  };
  expect(toNotificationType(request(content, fromGoogle))).toMatchObject({
    id: "m2",
    badgeCount: undefined,
    data: { order: "7" },
    remote: { senderId: "42" },
  });
});
