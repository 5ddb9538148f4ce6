import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { screenKeys } from "vornix/core/screen-keys";
import { initi18n } from "vornix/foundation/texts";
import type { Device } from "../../platform/device/device";
import { connectServices, setEndpointsOverride } from "../../platform/start/connect-services";
import { registerRequestSteps } from "../../platform/start/request-steps";
import { stores } from "../stores";

/** The stores of a key are made after the first ones, but their code needn't wait for these. */
export function fetchStores(screenKey = "") {
  for (const { name } of screenKeys[screenKey] ?? []) {
    stores[name]?.load?.()?.catch(() => {});
  }
}

/** Reaches the services, and loads the stores that every page needs, then those of its key. */
export async function loadStores(root: Root, device: Device, screenKey?: string) {
  connectServices(device, root.platformUtil.setAPIPrefix);
  ApiServices.Config.setCommonHeaders({ "x-source-channel": "WEB" });
  setEndpointsOverride();
  registerRequestSteps(root.network, device.performance);
  const [texts] = await Promise.all([ApiServices.Common.getResourceBundles(), root.init()]);
  await initi18n(texts);
  if (screenKey) await root.initComponent(screenKey);
}
