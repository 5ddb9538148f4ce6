import type { Notification, NotificationTrigger } from "expo-notifications";
import type { NotificationType } from "vornix/core/platform-util";

type Push = Extract<NotificationTrigger, { type: "push" }>;

/** Apple's part of a push message. */
interface Aps {
  sound?: string;
  "mutable-content"?: number;
  "content-available"?: number;
}

export const isPush = (trigger: NotificationTrigger): trigger is Push =>
  trigger !== null && "type" in trigger && trigger.type === "push";

/** Converts a local or a push notification to the type that the stores use. */
export function toNotificationType({ request }: Notification): NotificationType {
  const { identifier, content, trigger } = request;
  const record: NotificationType = {
    id: identifier,
    title: content.title ?? undefined,
    subtitle: content.subtitle ?? undefined,
    body: content.body ?? undefined,
    badgeCount: content.badge || undefined,
    data: content.data as Record<string, string> | undefined,
    sound: content.sound ?? undefined,
  };
  return isPush(trigger) ? { ...record, ...describeMessage(trigger) } : record;
}

function describeMessage({ payload = {}, remoteMessage }: Push): Partial<NotificationType> {
  const aps = (payload.aps ?? {}) as Aps;
  const messageId = remoteMessage?.messageId ?? payload["gcm.message_id"];
  return {
    ...(typeof messageId === "string" && { id: messageId }),
    ...(remoteMessage && {
      badgeCount: remoteMessage.notification?.notificationCount || undefined,
      data: remoteMessage.data,
    }),
    sound: remoteMessage?.notification?.sound ?? aps.sound,
    remote: {
      messageId,
      senderId: remoteMessage?.from ?? payload["google.c.sender.id"],
      mutableContent: aps["mutable-content"] ? 1 : 0,
      contentAvailable: aps["content-available"] ? 1 : 0,
    },
  };
}
