import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";

export function channelOf({ platformUtil, isMobile }: Root) {
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) return "MOBILE_APP";
  return isMobile ? "MOBILE_WEB" : "DESKTOP";
}
