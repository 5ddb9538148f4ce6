/** Where the guest started a curbside check-in. */
export const CurbsideCheckinSource = {
  SMS: "SMS",
  KV_GEO_FENCE_PUSH: "KV_GEO_FENCE_PUSH",
  KV_ORDERTRACKING: "KV_ORDERTRACKING",
  KV_MOBILE_APP_HOME: "KV_MOBILE_APP_HOME",
} as const;
export type CurbsideCheckinSource = keyof typeof CurbsideCheckinSource;

/** Whether the phone is inside a restaurant's geofence. */
export enum GeoFenceNotificationRegionState {
  Unknown = 0,
  Inside = 1,
  Outside = 2,
}
