import { PlatformType } from "vornix/foundation/platform-type";
import type { Device } from "../../platform/device/device";
import { joinOperations } from "../../platform/join-operations";
import type { SiteRouter } from "../router/site-router";
import { describeSystem } from "./browser-system";
import { dataLayer } from "./data-layer";
import { moves } from "./moves";
import { pageOperations } from "./page-operations";

/** The platform bridge of the web site. */
export function createSiteUtil(device: Device, router: SiteRouter) {
  const util = joinOperations(device, {
    PLATFORM_TYPE: PlatformType.WEB,
    ...dataLayer,
    ...moves(router),
    ...pageOperations,
  });
  return Object.assign(util, { platformDetails: describeSystem });
}
