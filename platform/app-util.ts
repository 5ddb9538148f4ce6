import { PlatformType } from "vornix/foundation/platform-type";
import type { Device } from "./device/device";
import { joinOperations } from "./join-operations";
import { analytics } from "./operations/analytics";
import { navigation } from "./operations/navigation";
import { webOnly } from "./operations/web-only";

/** The phone's platform bridge. Start-up makes it once, before the root store. */
export function createAppUtil(device: Device) {
  return joinOperations(device, {
    PLATFORM_TYPE: PlatformType.APP,
    ...analytics(device),
    ...navigation(device),
    ...webOnly,
  });
}

export type AppUtil = ReturnType<typeof createAppUtil>;
