import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";

/** What the servers say of an app that they have closed for this kind of phone. For observers. */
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
