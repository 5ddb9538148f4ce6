import ApiServices from "vornix/api/api-services";
import type { MessageEncryptionUtil } from "vornix/api/config";
import { endpoints } from "vornix/api/endpoints";
import type { EnvironmentName } from "vornix/api/environments";
import { hosts } from "vornix/api/hosts";
import { getEnvProps } from "vornix/foundation/environment";
import { getMessageEncryptionOptions } from "../../environment/encryption-options";
import type { Device } from "../device/device";
import { isDevelopmentBuild } from "./development-build";

const overridePrefix = "API_ENDPOINT_OVERRIDE_";

/** `API_ENDPOINT_OVERRIDE_CART` in the settings moves the endpoint `CART`, or adds it. */
export function setEndpointsOverride() {
  for (const [name, path] of Object.entries(getEnvProps())) {
    if (!name.startsWith(overridePrefix) || !path) continue;
    ApiServices.Config.overrideEndpoint(name.slice(overridePrefix.length), path);
  }
}

/** Tells the REST client where the services are, and how to talk to them. */
export function connectServices(
  { getRandomBytes }: Pick<Device, "getRandomBytes">,
  setCookiePrefix: (prefix: string) => void,
) {
  const { Config } = ApiServices;
  const settings = getEnvProps();
  Config.setEnvironment(settings.APP_KV_SERVICES_ENV as EnvironmentName);

  const address = isDevelopmentBuild()
    ? settings.APP_DEV_ENDPOINT_OVERRIDE
    : settings.APP_PRD_ENDPOINT_OVERRIDE;
  if (address) {
    Config.setCommonHeaders({ ...ownOrigin(address), "x-source-channel": "APP" });
    Config.setAPIPrefix(address);
    Config.setDefaultAPIPrefix(address);
    setCookiePrefix(address);
    if (settings.SANDBOX_ADDRESS && address.startsWith(settings.SANDBOX_ADDRESS))
      askSandboxForMaps();
  }

  Config.setMessageEncryptionUtil(loadedWhenUsed(getRandomBytes));
  Config.setMessageEncryptionOpts(getMessageEncryptionOptions());
  Config.setCommonQueryParams({ locale: settings.APP_DEFAULT_LOCALE });
  Config.setCommonProps({ siteId: settings.APP_SITE_ID });
}

/** The sandbox answers for the map service, too, which asks for an account otherwise. */
function askSandboxForMaps() {
  for (const [key, address] of Object.entries(endpoints)) {
    if (!address.startsWith(hosts.mapbox)) continue;
    ApiServices.Config.overrideEndpoint(key, address.slice(hosts.mapbox.length));
  }
}

/** The services take the app for a page of theirs. A browser names the origin by itself. */
const ownOrigin = (origin: string): Record<string, string> =>
  typeof document === "undefined" ? { origin } : {};

/** Few requests are encrypted, and none while the app starts. */
function loadedWhenUsed(getRandomBytes: Device["getRandomBytes"]): MessageEncryptionUtil {
  const load = async () => {
    const { createMessageEncryption } = await import("vornix/api/encryption/message-encryption");
    return createMessageEncryption(getRandomBytes);
  };
  return {
    encryptPayload: async (...message) => (await load()).encryptPayload(...message),
    decryptPayload: async (...message) => (await load()).decryptPayload(...message),
  };
}
