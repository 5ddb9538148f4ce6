import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";

/**
 * Returns the services' setting of critical mode for this phone's system, and a function that opens
 * the web site. Call this hook from an observer.
 */
export function useCriticalMode() {
  const { common, platformUtil } = useStore();
  const isAndroid = platformUtil.getDeviceOS() === "android";
  const mode = common.appAttributes?.mobileApp?.[isAndroid ? "android" : "ios"]?.criticalMode;

  async function orderFromWebsite() {
    const isOpened = mode?.target && (await platformUtil.openLink(mode.target));
    if (!isOpened) platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix());
  }
  return { mode, orderFromWebsite };
}
