import { encryptText } from "vornix/api/encryption/encrypt-text";
import type { PlatformUtil } from "vornix/core/platform-util";
import { pageStores } from "../page-stores";
import { siteStores } from "../site-stores";
import { SiteRoot } from "./site-root";

/** What stores and widgets ask beyond the bridge that the group's pages have. */
type Own = "encryptUsingRSA" | "openLink" | "releasePersisted";
type PageBridge = Omit<PlatformUtil, Own> & Partial<Pick<PlatformUtil, Own>>;

function complete(bridge: PageBridge): PlatformUtil {
  // Such a bridge goes on saving what it has restored.
  bridge.releasePersisted ??= async () => {};
  bridge.openLink ??= async (url) => {
    bridge.redirectToURL(url);
    return true;
  };
  bridge.encryptUsingRSA ??= encryptText;
  return bridge as PlatformUtil;
}

/** The root store of the group's own pages, which makes every store that one of them asks for. */
export class PageRoot extends SiteRoot {
  constructor(platformUtil: PageBridge) {
    super(complete(platformUtil), { ...pageStores, ...siteStores });
  }
}
