import type { NotificationType } from "vornix/core/platform-util";
import { getGUID } from "vornix/foundation/identifiers";
import { PushNotificationAuthorizationStatus } from "vornix/foundation/permission-status";
import type { NotificationCentre, NotificationPayload, PushService } from "../notifications";
import type { Decision, PhoneState } from "./phone-state";
import type { Ask } from "./prompts";

type Listener = (notification: NotificationType) => void;

const statuses: Record<Decision, PushNotificationAuthorizationStatus> = {
  granted: PushNotificationAuthorizationStatus.AUTHORIZED,
  denied: PushNotificationAuthorizationStatus.DENIED,
  undetermined: PushNotificationAuthorizationStatus.NOT_DETERMINED,
};

export class SimulatedNotifications implements NotificationCentre, PushService {
  private readonly pressListeners = new Set<Listener>();
  private readonly messageListeners = new Set<Listener>();

  constructor(
    private readonly phone: PhoneState,
    private readonly ask: Ask,
  ) {}

  async getPermission() {
    return statuses[this.phone.notifications];
  }

  async requestPermission() {
    if (this.phone.notifications === "undetermined") {
      const answer = await this.ask({
        title: "The app would like to send you notifications",
        message: "They tell you about your orders, reservations and the waitlist.",
        choices: ["Don’t Allow", "Allow"],
      });
      this.phone.notifications = answer === "Allow" ? "granted" : "denied";
    }
    return this.getPermission();
  }

  async createChannel() {}

  async show(notification: NotificationPayload) {
    return this.schedule(notification, Date.now());
  }

  async schedule(notification: NotificationPayload, timestamp: number) {
    const id = notification.id ?? getGUID();
    this.phone.scheduled = [...this.phone.scheduled, { id, notification, timestamp }];
    this.showDue();
    return id;
  }

  async getScheduledIds() {
    return this.phone.scheduled.map(({ id }) => id);
  }

  async cancelScheduled(id: string) {
    this.phone.scheduled = this.phone.scheduled.filter((posted) => posted.id !== id);
  }

  async dismiss(id: string) {
    this.phone.shown = this.phone.shown.filter((posted) => posted.id !== id);
  }

  /** A notification never opens a simulated phone's app. */
  async getOpeningNotification() {
    return null;
  }

  onPress(listener: Listener) {
    this.pressListeners.add(listener);
    return () => void this.pressListeners.delete(listener);
  }

  async register() {}

  async getToken() {
    return "simulated-push-token";
  }

  onMessage(listener: Listener) {
    this.messageListeners.add(listener);
    return () => void this.messageListeners.delete(listener);
  }

  /**
   * Takes due notifications off the schedule, and shows them if the guest allows it. Call this
   * regularly.
   */
  showDue(now = Date.now()) {
    const due = this.phone.scheduled.filter(({ timestamp }) => timestamp <= now);
    if (!due.length) return;
    this.phone.scheduled = this.phone.scheduled.filter(({ timestamp }) => timestamp > now);
    if (this.phone.notifications === "granted") this.phone.shown = [...this.phone.shown, ...due];
  }

  press(id: string) {
    const pressed = this.phone.shown.find((posted) => posted.id === id);
    void this.dismiss(id);
    if (pressed) for (const listener of this.pressListeners) listener(pressed.notification);
  }

  /** Simulates a push message from the group's servers. */
  receive(message: NotificationType) {
    for (const listener of this.messageListeners) listener(message);
  }
}
