import { PlatformType } from "vornix/foundation/platform-type";
import { createPlatformBridge } from "../../platform/create-platform-bridge";
import type { Device } from "../../platform/device/device";
import type { SiteRouter } from "../router/site-router";
import { describeSystem } from "./browser-system";
import { dataLayer } from "./data-layer";
import { pageOperations } from "./page-operations";
import { siteNavigation } from "./site-navigation";

/** The platform bridge of the web site. */
export function createSiteUtil(device: Device, router: SiteRouter) {
  const util = createPlatformBridge(device, {
    PLATFORM_TYPE: PlatformType.WEB,
    ...dataLayer,
    ...siteNavigation(router),
    ...pageOperations,
  });
  return Object.assign(util, { platformDetails: describeSystem });
}
