/** Where the guest started a curbside check-in, such as a text message or the app's home screen. */
export const CurbsideCheckinSource = {
  SMS: "SMS",
  KV_GEO_FENCE_PUSH: "KV_GEO_FENCE_PUSH",
  KV_ORDERTRACKING: "KV_ORDERTRACKING",
  KV_MOBILE_APP_HOME: "KV_MOBILE_APP_HOME",
} as const;
export type CurbsideCheckinSource = keyof typeof CurbsideCheckinSource;

/** Whether the guest is inside a restaurant's geofence, as its events report it. */
export enum GeoFenceNotificationRegionState {
  Unknown = 0,
  Inside = 1,
  Outside = 2,
}
