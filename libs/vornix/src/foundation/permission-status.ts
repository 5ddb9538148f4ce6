/** The push permission as the platform bridge reports it. */
export enum PushNotificationAuthorizationStatus {
  AUTHORIZED = 100,
  DENIED = 200,
  NOT_DETERMINED = 300,
  PROVISIONAL = 400,
}

/** The permission for biometrics as the platform bridge reports it. */
export enum CapabilityPermissionStatus {
  GRANTED = 1000,
  DENIED = 2000,
  BLOCKED = 3000,
  LIMITED = 4000,
  UNAVAILABLE = 5000,
}
