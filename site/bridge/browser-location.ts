import type { LocationPermissionState } from "vornix/core/platform-util";
import type { LocationService } from "../../platform/device/location";

const statuses = { granted: "granted", denied: "denied", prompt: "undetermined" } as const;

async function getPermission(): Promise<LocationPermissionState> {
  const { state } = await navigator.permissions.query({ name: "geolocation" });
  return {
    status: statuses[state],
    granted: state === "granted",
    canAskAgain: state === "prompt",
    scope: null,
    accuracy: null,
    expires: "never",
  };
}

const locate = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  );

/** The browser asks for permission when the position is first requested. */
export const browserLocation: LocationService = {
  getForegroundPermission: getPermission,
  async requestForegroundPermission() {
    const permission = await getPermission();
    if (permission.status !== "undetermined") return permission;
    await locate({ maximumAge: Number.POSITIVE_INFINITY }).catch(() => {});
    return getPermission();
  },
  // Browsers have no background location.
  getBackgroundPermission: async () => ({ ...(await getPermission()), ...permissionDenied }),
  requestBackgroundPermission: async () => ({ ...(await getPermission()), ...permissionDenied }),
  isEnabled: async () => "geolocation" in navigator,
  getLastPosition: (maximumAge) => locate({ maximumAge, timeout: 0 }).catch(() => null),
  getCurrentPosition: (enableHighAccuracy) => locate({ enableHighAccuracy }),
};

const permissionDenied = { status: "denied", granted: false, canAskAgain: false } as const;
