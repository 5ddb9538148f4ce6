import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { initi18n } from "vornix/foundation/texts";
import type { Device } from "../../platform/device/device";
import { connectServices, setEndpointsOverride } from "../../platform/start/connect-services";
import { registerRequestSteps } from "../../platform/start/request-steps";
import { takeEarlyAnswer } from "./take-early-answer";

/** Reaches the services, and loads the stores that every page needs, then those of its key. */
export async function loadStores(root: Root, device: Device, screenKey?: string) {
  connectServices(device, root.platformUtil.setAPIPrefix);
  ApiServices.Config.setCommonHeaders({ "x-source-channel": "WEB" });
  setEndpointsOverride();
  registerRequestSteps(root.network, device.performance);
  ApiServices.Core.registerRequestInterceptor(takeEarlyAnswer);
  const [texts] = await Promise.all([ApiServices.Common.getResourceBundles(), root.init()]);
  await initi18n(texts);
  if (screenKey) await root.initComponent(screenKey);
}
