import type { NotificationType, PushStatus } from "vornix/core/platform-util";

interface NotificationChannel {
  id: string;
  name: string;
}

/** `channelId` is for Android only. */
export interface NotificationPayload extends Omit<NotificationType, "remote"> {
  sound: string;
  channelId?: string;
}

/** Shows and schedules notifications, and reports when one is pressed. */
export interface NotificationCentre {
  getPermission(): Promise<PushStatus>;
  requestPermission(): Promise<PushStatus>;
  /** Creates Android's channel or updates it. */
  createChannel(channel: NotificationChannel): Promise<void>;
  show(notification: NotificationPayload): Promise<string>;
  schedule(notification: NotificationPayload, timestamp: number): Promise<string>;
  getScheduledIds(): Promise<string[]>;
  cancelScheduled(id: string): Promise<void>;
  /** Removes a notification that is shown. */
  dismiss(id: string): Promise<void>;
  /** The notification whose press opened the app. */
  getOpeningNotification(): Promise<NotificationType | null>;
  onPress(listener: (notification: NotificationType) => void): () => void;
}

/** Receives push messages from the group's servers. */
export interface PushService {
  register(): Promise<void>;
  getToken(): Promise<string>;
  /**
   * A message may wake the app. The system can stop the app when the listener's promise settles.
   */
  onMessage(listener: (message: NotificationType) => Promise<unknown>): () => void;
}
