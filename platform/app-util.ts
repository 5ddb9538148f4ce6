import { PlatformType } from "vornix/foundation/platform-type";
import type { Device } from "./device/device";
import { cookies } from "./operations/cookies";
import { deviceInformation } from "./operations/device-information";
import { storage } from "./operations/storage";
import { webOnly } from "./operations/web-only";

/**
 * The phone's platform bridge: one object to its callers, one file for each concern. Start-up
 * makes it once, before the root store.
 */
export function createAppUtil(device: Device) {
  const stores = storage(device);
  return {
    PLATFORM_TYPE: PlatformType.APP,
    ...stores,
    ...cookies(device),
    ...deviceInformation(device, stores),
    ...webOnly,
  };
}

export type AppUtil = ReturnType<typeof createAppUtil>;
