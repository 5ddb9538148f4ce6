import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { pageStores } from "../page-stores";
import { siteStores } from "../site-stores";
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
