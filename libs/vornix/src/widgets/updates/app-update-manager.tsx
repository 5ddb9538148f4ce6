import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";

/**
 * Checks once, when the app has started, whether its version must be updated. If so, the app shows
 * only its update screen. If the check fails, the app stays usable.
 */
export function AppUpdateManager() {
  const { common, user } = useStore();
  useEffect(() => {
    const { otaModel } = common;
    if (!otaModel) return;
    otaModel.isForcedUpdateFromVersionMismatch = false;
    try {
      const version = otaModel.currentApplicationVersionForForceUpdate;
      Logger.log(`*^ application version====> ${version}`);
      if (version && user.forceUpdateNeeded(version)) {
        otaModel.isForcedUpdateFromVersionMismatch = true;
      }
    } catch (failure) {
      Logger.log(`Forced Upate from version mismatch error ${failure}`);
    }
  }, [common, user]);
  return null;
}
