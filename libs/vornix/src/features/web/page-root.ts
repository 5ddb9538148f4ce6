import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { pageStores } from "../page-stores";
import { siteStores } from "../site-stores";
import { completeBridge, type PageBridge } from "./complete-bridge";
import { SiteRoot } from "./site-root";

/** The root store of the group's own pages, which makes every store that one of them asks for. */
export class PageRoot extends SiteRoot {
  constructor(platformUtil: PageBridge) {
    // Only the app and the site of this project fill the table of settings themselves.
    replaceEnvProps({ ...process.env, ...getEnvProps() });
    super(completeBridge(platformUtil), { ...pageStores, ...siteStores });
  }
}
