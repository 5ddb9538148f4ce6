import { PlatformType } from "vornix/foundation/platform-type";
import { createPlatformBridge } from "./create-platform-bridge";
import type { Device } from "./device/device";
import { analytics } from "./operations/analytics";
import { navigation } from "./operations/navigation";
import { webOnly } from "./operations/web-only";

/** Creates the phone's platform bridge. */
export function createAppUtil(device: Device) {
  return createPlatformBridge(device, {
    PLATFORM_TYPE: PlatformType.APP,
    ...analytics(device),
    ...navigation(device),
    ...webOnly,
  });
}

export type AppUtil = ReturnType<typeof createAppUtil>;
