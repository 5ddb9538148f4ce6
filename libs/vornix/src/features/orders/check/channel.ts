import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";

/** Returns the name that the restaurants' systems use for this app or site. */
export function channelOf({ platformUtil, isMobile }: Root) {
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) return "MOBILE_APP";
  return isMobile ? "MOBILE_WEB" : "DESKTOP";
}
