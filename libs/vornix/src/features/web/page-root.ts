import { pageStores } from "vornix/features/page-stores";
import { siteStores } from "vornix/features/site-stores";
import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { completeBridge, type PageBridge } from "./complete-bridge";
import { SiteRoot } from "./site-root";

/** The root store of the group's own pages. */
export class PageRoot extends SiteRoot {
  constructor(platformUtil: PageBridge) {
    // The group's own pages provide their settings in `process.env`.
    replaceEnvProps({ ...process.env, ...getEnvProps() });
    super(completeBridge(platformUtil), { ...pageStores, ...siteStores });
  }
}
