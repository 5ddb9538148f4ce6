import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { DeviceInformation, KeyValueStores } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { getGUID } from "vornix/foundation/identifiers";
import { generateFiveRandomCharacters } from "vornix/foundation/random-text";
import type { Device } from "../device/device";
import type { Trace } from "../device/performance";
import { logFailure } from "../log-failure";

/** Information about the phone and the app, performance traces, and alerts. */
export function deviceInformation(device: Device, stores: KeyValueStores): DeviceInformation {
  const { system, alerts, connectivity, performance, secure } = device;
  const traces = new Map<string, Trace>();
  let isFresh: boolean | undefined;

  const stopTrace = async (name: string) => {
    const trace = traces.get(name);
    traces.delete(name);
    await trace?.stop();
  };

  return {
    platformDetails: () => ({
      ...platformNames[system.os],
      isMobile: true,
      description: "",
    }),
    getDeviceMake: () => system.brand ?? "",
    getDeviceModel: () => system.modelId ?? "",
    getDeviceOS: () => system.os,
    getApplicationVersion: () => system.applicationVersion ?? "",
    getBuildVersion: () => "",
    getUserAgent: async () => userAgent(system),
    getIpAddress: () => connectivity.getIpAddress(),
    randomUniqueId: () => generateFiveRandomCharacters(5),
    getDeviceInfo: async () => ({
      operatingSystem: "Unknown",
      osVersion: "Unknown",
      browserType: "Unknown",
      browserVersion: "Unknown",
    }),

    getDeviceId: sharedRun(() => readDeviceId(secure)),

    async isFreshInstall() {
      if (isFresh !== undefined) return isFresh;
      const wasUsed = (await stores.getFromLocalStorage(storageKeys.APP_FIRST_USE)) === "N";
      // The guest may have finished the introduction while the value was read.
      isFresh ??= !wasUsed;
      return isFresh;
    },
    setFreshInstall(fresh) {
      isFresh = fresh;
      void stores.saveInLocalStorage(storageKeys.APP_FIRST_USE, fresh ? "true" : "N");
    },

    async startTrace(name) {
      await stopTrace(name);
      const trace = await performance.startTrace(name);
      traces.set(name, trace);
      return trace;
    },
    getTrace: (name) => traces.get(name),
    stopTrace,

    showAlert: (title, message, buttons) => alerts.show(title, message, buttons),
  };
}

const platformNames = {
  ios: { os: "iOS", name: "iPhone" },
  android: { os: "Android", name: "Android" },
};

function userAgent({ os, osVersion, applicationVersion, buildVersion }: Device["system"]) {
  const app = `${getEnvProps().APP_NAME}/${applicationVersion ?? "0.0.0"}`;
  if (os === "ios") return `${app} (iOS; iOS ${osVersion})`;
  return `${app} (Android ${osVersion}; Build/${buildVersion ?? "UnknownBuild"})`;
}

/**
 * Returns the device's id. Creates and saves a new id if there is none. While the store is locked,
 * returns a temporary id, because the store may hold the real one.
 */
async function readDeviceId(secure: Device["secure"]) {
  const [locked, known] = await handle(secure.get("APP_UNIQUE_ID"));
  if (known) return known;
  const id = getGUID();
  if (!locked) {
    const [failure] = await handle(secure.save("APP_UNIQUE_ID", id));
    if (failure) logFailure("The device id was not saved:", failure);
  }
  return id;
}
