import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";

/** Checks when the app starts whether this version of the app must be updated. */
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
