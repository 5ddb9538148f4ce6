import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { isPrivateKey } from "../../environment/settings";
import type { RemoteConfiguration } from "../device/reporting";
import { attempt } from "./attempt";

/** Overrides the build's settings with those of the remote configuration. */
export async function initFirebaseRemoteConfig(remote: RemoteConfiguration) {
  const isFetched = await attempt("the remote configuration", async () => {
    const given = Object.entries(getEnvProps()).filter(
      ([name, value]) => value && !isPrivateKey(name),
    );
    await remote.setDefaults(Object.fromEntries(given) as Record<string, string>);
    await remote.fetchAndActivate();
  });
  if (isFetched) loadFirebaseRemoteConfig(remote);
}

export const loadFirebaseRemoteConfig = (remote: RemoteConfiguration) =>
  replaceEnvProps({ ...getEnvProps(), ...remote.getAll() });
