import { attempt } from "./attempt";
import { readLocationAccess } from "./location-access";
import type { User } from "./user";

/**
 * Finds out what the phone allows: the position, notifications, biometrics. The app can do
 * without any of them, so nothing here stops its start.
 */
export async function determineCapabilities(user: User) {
  await attempt("read the access to the position", readLocationAccess(user));
  const [deviceAuth] = await Promise.all([
    attempt("read the biometrics", user.rootStore.platformUtil.determineDeviceAuthSupport()),
    attempt("settle notifications", user.determinePushNotificationsPermissionsPromptState()),
  ]);
  if (deviceAuth) user.deviceAuth = deviceAuth;
  await Promise.all([
    attempt("decide about the location prompt", user.determineLocationPermissionsPromptState()),
    attempt("read the saved credentials", user.fetchSavedCredentials()),
  ]);
}
