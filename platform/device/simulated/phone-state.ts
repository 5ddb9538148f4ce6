import { observable, observableRef } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import type { GeoFenceRegion, NotificationType } from "vornix/core/platform-util";
import { AuthType } from "vornix/foundation/auth-types";

export type Decision = "granted" | "denied" | "undetermined";

interface PostedNotification {
  id: string;
  notification: NotificationType;
  /** When it appears, in milliseconds since the epoch. */
  timestamp: number;
}

/**
 * What a simulated phone holds beside the app: the guest's permissions, their position, the
 * notifications. Tests and the panel of the preview change it as a guest or the system would.
 */
export class PhoneState {
  @persisted @actionWrite @observable accessor location: Decision = "undetermined";
  @persisted @actionWrite @observable accessor backgroundLocation: Decision = "undetermined";
  @persisted @actionWrite @observable accessor notifications: Decision = "undetermined";
  @persisted @actionWrite @observable accessor microphone: Decision = "undetermined";
  @persisted @actionWrite @observable accessor camera: Decision = "undetermined";

  @persisted @actionWrite @observable accessor areLocationServicesOn = true;
  @persisted @actionWrite @observableRef accessor position = {
    latitude: 28.4772,
    longitude: -81.4588,
  };
  @persisted @actionWrite @observableRef accessor geoFence: GeoFenceRegion | null = null;

  @persisted @actionWrite @observable accessor biometricType: AuthType =
    AuthType.FACIAL_RECOGNITION;
  @persisted @actionWrite @observable accessor areBiometricsEnrolled = true;

  @persisted @actionWrite @observableRef accessor scheduled: PostedNotification[] = [];
  /** On the screen now. */
  @actionWrite @observableRef accessor shown: PostedNotification[] = [];

  /** What becomes of the guest's calls to a restaurant. */
  @persisted @actionWrite @observable accessor restaurantPicksUp = true;

  @actionWrite @observable accessor isConnected = true;
  /** The app has sent the guest to the system's settings. */
  @actionWrite @observable accessor isSettingsOpen = false;
}
