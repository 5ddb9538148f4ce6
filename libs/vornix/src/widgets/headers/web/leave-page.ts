import type { PlatformUtil } from "vornix/core/platform-util";

/** Leads back to where the guest came from. A page in a tab of its own has nothing to go back to. */
export function leavePage(platformUtil: PlatformUtil) {
  if (platformUtil.getPreviousURL() && history.length > 1) history.back();
  else platformUtil.navigateToRoute("/home");
}
