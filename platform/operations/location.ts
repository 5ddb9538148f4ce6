import { storageKeys } from "vornix/core/persistence/storage-keys";
import type {
  KeyValueStores,
  LocationPermissionState,
  LocationServices,
} from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import { retryWithTimeout } from "vornix/foundation/timing";
import type { Device } from "../device/device";

const PROMPTED = storageKeys.LOCATION_PERMISSION_POPUP_PROMPTED_FOR_NATIVE_POPUP;
const ALLOWED = storageKeys.LOCATION_PROMPT_PERMISSION_FOR_NATIVE_POPUP_GRANTED;

const deniedPermissions: LocationPermissionState = {
  canAskAgain: true,
  granted: false,
  status: "denied",
  accuracy: "none",
  scope: "none",
  expires: "never",
};

/** The guest's position, and the geofence around the order's restaurant. */
export function location(device: Device, stores: KeyValueStores): LocationServices {
  const { system, location: service, geoFence, alerts } = device;

  const askBeforeSystemDoes = () =>
    new Promise<boolean>((resolve) => {
      const name = getEnvProps().APP_NAME;
      alerts.show(
        `Allow "${name}" to use your location?`,
        `${name} collects location data to enable check in notifications for Curbside To Go orders when you arrive at the restaurant, even when the app is closed or not in use.`,
        [
          { text: "Deny", style: "cancel", onPress: () => resolve(false) },
          { text: "Allow", onPress: () => resolve(true) },
        ],
      );
    });

  const mayShowSystemPrompt = async () => {
    if (system.os !== "android") return true;
    const wasPrompted = (await stores.getFromLocalStorage(PROMPTED)) === "true";
    const { status } = await service.getForegroundPermission();
    if (wasPrompted || status !== "undetermined") return status === "granted";
    await stores.saveInLocalStorage(PROMPTED, "true");
    return askBeforeSystemDoes();
  };

  const isGeoFenceStarted = async () => {
    const [, isStarted] = await handle(geoFence.isStarted());
    return isStarted ?? false;
  };
  const stopGeoFence = async () => {
    if (await isGeoFenceStarted()) await geoFence.stop();
  };

  return {
    getForegroundLocationPermissions: () => service.getForegroundPermission(),
    getBackgroundLocationPermissions: () => service.getBackgroundPermission(),
    requestBackgroundLocationPermission: () => service.requestBackgroundPermission(),
    canShowNativeLocationPrompt: async () => ({
      success: await mayShowSystemPrompt(),
      deniedPermissions,
    }),
    hasLocationServicesEnabled: () => service.isEnabled(),

    async getCurrentGeoCoords(highAccuracy = false, timeout = 5_000, maxAge = 1_800_000) {
      if ((await stores.getFromLocalStorage(ALLOWED)) === "false") return null;
      const { status } = await service.requestForegroundPermission();
      if (status !== "granted") return null;
      const [, last] = await handle(service.getLastPosition(maxAge, highAccuracy ? 5 : 50));
      if (last) return last;
      const locate = () => service.getCurrentPosition(highAccuracy);
      const [, current] = await handle(retryWithTimeout(locate, 0, timeout));
      return current ?? null;
    },

    isGeoFenceCapable: async () => (await service.getBackgroundPermission()).granted,
    isGeoFenceStarted,
    async startGeoFence(region) {
      const { latitude, longitude, radius } = region;
      if (!latitude || !longitude || !radius) throw new Error("Invalid GeoFence params");
      await stopGeoFence();
      await geoFence.start(region);
    },
    stopGeoFence,
  };
}
