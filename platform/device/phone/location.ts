import * as Location from "expo-location";
import { defineTask } from "expo-task-manager";
import { Platform } from "react-native";
import type { GeoFenceRegion, LocationPermissionState } from "vornix/core/platform-util";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { logFailure } from "../../log-failure";
import type { GeoFence, LocationService } from "../location";

type Answer = Location.PermissionResponse &
  Pick<Location.LocationPermissionResponse, "ios" | "android">;

const toPermission = (answer: Answer): LocationPermissionState => {
  const accuracy = answer.android?.accuracy ?? null;
  return {
    scope: Platform.OS === "ios" ? (answer.ios?.scope ?? null) : accuracy,
    accuracy,
    granted: answer.granted,
    expires: answer.expires,
    canAskAgain: answer.canAskAgain,
    status: answer.status,
  };
};

export const locationService: LocationService = {
  getForegroundPermission: () => Location.getForegroundPermissionsAsync().then(toPermission),
  requestForegroundPermission: () =>
    Location.requestForegroundPermissionsAsync().then(toPermission),
  getBackgroundPermission: () => Location.getBackgroundPermissionsAsync().then(toPermission),
  requestBackgroundPermission: () =>
    Location.requestBackgroundPermissionsAsync().then(toPermission),
  isEnabled: Location.hasServicesEnabledAsync,
  getLastPosition: (maxAge, requiredAccuracy) =>
    Location.getLastKnownPositionAsync({ maxAge, requiredAccuracy }),
  getCurrentPosition: (highAccuracy) =>
    Location.getCurrentPositionAsync({
      accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Lowest,
      mayShowUserSettingsDialog: false,
    }),
};

const GEO_FENCE_TASK_ID = "GEO_FENCE_TASK_ID";

interface TaskData {
  eventType: Location.GeofencingEventType;
  region: GeoFenceRegion;
}

export const geoFence: GeoFence = {
  onEvent(listener) {
    defineTask<TaskData>(GEO_FENCE_TASK_ID, async ({ data, error }) => {
      if (error) return logFailure("The geofence failed:", error);
      const hasEntered = data.eventType === Location.GeofencingEventType.Enter;
      const { Inside, Outside } = GeoFenceNotificationRegionState;
      const region = { ...data.region, state: hasEntered ? Inside : Outside };
      await listener({ event: hasEntered ? "enter" : "exit", region });
    });
  },
  isStarted: () => Location.hasStartedGeofencingAsync(GEO_FENCE_TASK_ID),
  start: (region) => Location.startGeofencingAsync(GEO_FENCE_TASK_ID, [region]),
  stop: () => Location.stopGeofencingAsync(GEO_FENCE_TASK_ID),
};
