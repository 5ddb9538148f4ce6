import type { GeoFenceRegion, LocationPermissionState, Position } from "vornix/core/platform-util";
import type { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";

export interface LocationService {
  getForegroundPermission(): Promise<LocationPermissionState>;
  /** Shows the system's dialog while the guest has not decided. */
  requestForegroundPermission(): Promise<LocationPermissionState>;
  getBackgroundPermission(): Promise<LocationPermissionState>;
  requestBackgroundPermission(): Promise<LocationPermissionState>;
  isEnabled(): Promise<boolean>;
  /** Nothing when the last position is older (in milliseconds) or less exact (in metres). */
  getLastPosition(maxAge: number, requiredAccuracy: number): Promise<Position | null>;
  getCurrentPosition(highAccuracy: boolean): Promise<Position>;
}

export interface RegionEvent {
  event: "enter" | "exit";
  region: GeoFenceRegion & { state: GeoFenceNotificationRegionState };
}

/** Watches one region, also while the app is closed. The system keeps the watch over restarts. */
export interface GeoFence {
  /**
   * The listener has to stand when the app's code has loaded: an event may have woken the app, and
   * the system lets it work until the listener's promise settles.
   */
  onEvent(listener: (event: RegionEvent) => Promise<unknown>): void;
  isStarted(): Promise<boolean>;
  start(region: GeoFenceRegion): Promise<void>;
  stop(): Promise<void>;
}
