import { attempt } from "./attempt";
import { decideLocationPrompt, readLocationAccess } from "./location-access";
import { readPushAccess } from "./push-access";
import type { User } from "./user";

/** Reads the phone's permissions and biometrics. May ask for permissions. Only logs failures. */
export async function determineCapabilities(user: User) {
  await attempt("read the access to the position", readLocationAccess(user));
  const [deviceAuth] = await Promise.all([
    attempt("read the biometrics", user.rootStore.platformUtil.determineDeviceAuthSupport()),
    attempt("settle notifications", readPushAccess(user)),
  ]);
  if (deviceAuth) user.deviceAuth = deviceAuth;
  await Promise.all([
    attempt("decide about the location prompt", decideLocationPrompt(user)),
    attempt("read the saved credentials", user.fetchSavedCredentials()),
  ]);
}
