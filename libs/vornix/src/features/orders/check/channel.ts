import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";

/** How the restaurants' systems call the place from which a guest reports. */
export function channelOf({ platformUtil, isMobile }: Root) {
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) return "MOBILE_APP";
  return isMobile ? "MOBILE_WEB" : "DESKTOP";
}
