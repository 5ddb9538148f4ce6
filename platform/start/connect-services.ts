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

/** Applies settings such as `API_ENDPOINT_OVERRIDE_CART`, the path of the endpoint `CART`. */
export function setEndpointsOverride() {
  for (const [name, path] of Object.entries(getEnvProps())) {
    if (!name.startsWith(overridePrefix) || !path) continue;
    ApiServices.Config.overrideEndpoint(name.slice(overridePrefix.length), path);
  }
}

/** Configures the REST client by the settings. */
export function connectServices(
  { getRandomBytes }: Pick<Device, "getRandomBytes">,
  setCookiePrefix: (prefix: string) => void,
) {
  const { Config } = ApiServices;
  const settings = getEnvProps();
  chooseServers(settings.APP_KV_SERVICES_ENV as EnvironmentName);

  const address = isDevelopmentBuild()
    ? settings.APP_DEV_ENDPOINT_OVERRIDE
    : settings.APP_PRD_ENDPOINT_OVERRIDE;
  if (address) {
    Config.setCommonHeaders({ origin: address, "x-source-channel": "APP" });
    Config.setAPIPrefix(address);
    Config.setDefaultAPIPrefix(address);
    setCookiePrefix(address);
    const sandbox = settings.SANDBOX_ADDRESS;
    if (sandbox && address.startsWith(sandbox)) redirectOutsideServices(sandbox);
  }

  Config.setMessageEncryptionUtil(lazyEncryption(getRandomBytes));
  Config.setMessageEncryptionOpts(getMessageEncryptionOptions());
  Config.setCommonQueryParams({ locale: settings.APP_DEFAULT_LOCALE });
  Config.setCommonProps({ siteId: settings.APP_SITE_ID });
}

function chooseServers(environment: EnvironmentName) {
  const { Config } = ApiServices;
  const before = Config.getEnvironment();
  Config.setEnvironment(environment);
  if (Config.getPrefix()) return;
  Config.setEnvironment(before);
  throw new Error(`There are no servers called ${environment}`);
}

const { facebookGraph, googleApis, googleMaps, groupServices, mapbox } = hosts;
const hostsOfOthers = [facebookGraph, googleApis, googleMaps, groupServices, mapbox];

/** Moves endpoints that have a host of their own, such as the map service's, to the sandbox. */
function redirectOutsideServices(sandbox: string) {
  const { Config } = ApiServices;
  for (const [key, address] of Object.entries(endpoints)) {
    const host = hostsOfOthers.find((host) => address.startsWith(host));
    if (host) Config.overrideEndpoint(key, sandbox + address.slice(host.length));
  }
  Object.assign(Config.getPrefix(), { CORS_DOMAIN: sandbox, CORS_DOMAIN_RSA: sandbox });
}

/** Loads the encryption with the first message that needs it. */
function lazyEncryption(getRandomBytes: Device["getRandomBytes"]): MessageEncryptionUtil {
  const load = async () => {
    const { createMessageEncryption } = await import("vornix/api/encryption/message-encryption");
    return createMessageEncryption(getRandomBytes);
  };
  return {
    encryptPayload: async (...message) => (await load()).encryptPayload(...message),
    decryptPayload: async (...message) => (await load()).decryptPayload(...message),
  };
}
