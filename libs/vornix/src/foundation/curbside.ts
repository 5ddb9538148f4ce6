/** Where a curbside check-in was started; links and requests carry it. */
export const CurbsideCheckinSource = {
  SMS: "SMS",
  KV_GEO_FENCE_PUSH: "KV_GEO_FENCE_PUSH",
  KV_ORDERTRACKING: "KV_ORDERTRACKING",
  KV_MOBILE_APP_HOME: "KV_MOBILE_APP_HOME",
} as const;
export type CurbsideCheckinSource = keyof typeof CurbsideCheckinSource;

/** Where the guest is, as an event of a restaurant's geofence reports it. */
export enum GeoFenceNotificationRegionState {
  Unknown = 0,
  Inside = 1,
  Outside = 2,
}
