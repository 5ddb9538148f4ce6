import type { GeoFenceRegion, LocationPermissionState, Position } from "vornix/core/platform-util";
import type { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";

export interface LocationService {
  getForegroundPermission(): Promise<LocationPermissionState>;
  /** Shows the system's dialog if needed. */
  requestForegroundPermission(): Promise<LocationPermissionState>;
  getBackgroundPermission(): Promise<LocationPermissionState>;
  requestBackgroundPermission(): Promise<LocationPermissionState>;
  isEnabled(): Promise<boolean>;
  /**
   * Returns null if the last position is older than `maxAge` (in milliseconds) or less exact than
   * `requiredAccuracy` (in metres).
   */
  getLastPosition(maxAge: number, requiredAccuracy: number): Promise<Position | null>;
  getCurrentPosition(highAccuracy: boolean): Promise<Position>;
}

export interface RegionEvent {
  event: "enter" | "exit";
  region: GeoFenceRegion & { state: GeoFenceNotificationRegionState };
}

/** Watches one region, also while the app is closed. */
export interface GeoFence {
  /**
   * Call this while the app's code loads, because an event may have woken the app. The system can
   * stop the app when the listener's promise settles.
   */
  onEvent(listener: (event: RegionEvent) => Promise<unknown>): void;
  isStarted(): Promise<boolean>;
  start(region: GeoFenceRegion): Promise<void>;
  stop(): Promise<void>;
}
