import ApiServices from "vornix/api/api-services";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { initi18n } from "vornix/foundation/texts";
import type { Device } from "../../platform/device/device";
import { connectServices, setEndpointsOverride } from "../../platform/start/connect-services";
import { registerInterceptors } from "../../platform/start/interceptors";
import { notifyTabs } from "./follow-tabs";
import { takePrefetched } from "./prefetch-interceptor";

/** Connects the services, and loads the stores that every page needs, then those of the screen key. */
export async function loadStores(root: Root, device: Device, screenKey?: string) {
  connectServices(device, root.platformUtil.setAPIPrefix);
  ApiServices.Config.setCommonHeaders({ "x-source-channel": "WEB" });
  setEndpointsOverride();
  registerInterceptors(root.network, device.performance);
  ApiServices.Core.registerRequestInterceptor(takePrefetched);
  ApiServices.Core.registerResponseInterceptor(notifyTabs);
  const [texts] = await Promise.all([ApiServices.Common.getResourceBundles(), root.init()]);
  await initi18n(texts);
  if (screenKey) await root.initComponent(screenKey);
  inBackground(findOrders(root));
}

/** Looks up sent orders that may have been placed without the guest knowing. */
async function findOrders(root: Root) {
  if (!(await root.platformUtil.getFromLocalStorage(storageKeys.SENT_ORDERS))) return;
  const search = await import("vornix/features/checkout/after-order/find-sent-orders");
  await search.findSentOrders(root);
}
