import { observable, observableRef } from "mobx";
import { persisted } from "vornix/core/persistence/persisted";
import type { GeoFenceRegion, NotificationType } from "vornix/core/platform-util";
import { AuthType } from "vornix/foundation/auth-types";

export type Decision = "granted" | "denied" | "undetermined";

interface PostedNotification {
  id: string;
  notification: NotificationType;
  /** When the notification is due, in milliseconds since the epoch. */
  timestamp: number;
}

/**
 * The state of a simulated phone, such as its permissions and its position. Tests and the preview's
 * panel can change it.
 */
export class PhoneState {
  @persisted @observable accessor location: Decision = "undetermined";
  @persisted @observable accessor backgroundLocation: Decision = "undetermined";
  @persisted @observable accessor notifications: Decision = "undetermined";
  @persisted @observable accessor microphone: Decision = "undetermined";
  @persisted @observable accessor camera: Decision = "undetermined";

  @persisted @observable accessor areLocationServicesOn = true;
  @persisted @observableRef accessor position = {
    latitude: 28.4772,
    longitude: -81.4588,
  };
  @persisted @observableRef accessor geoFence: GeoFenceRegion | null = null;

  @persisted @observable accessor biometricType: AuthType = AuthType.FACIAL_RECOGNITION;
  @persisted @observable accessor areBiometricsEnrolled = true;

  @persisted @observableRef accessor scheduled: PostedNotification[] = [];
  /** The notifications on the screen. */
  @observableRef accessor shown: PostedNotification[] = [];

  /** Whether the restaurant answers the guest's phone calls. */
  @persisted @observable accessor restaurantPicksUp = true;

  @observable accessor isConnected = true;
  /** In the preview, set when the app opens the system's settings. */
  @observable accessor isSettingsOpen = false;
}
