import { Root } from "vornix/core/root";
import { pageStores } from "vornix/features/page-stores";
import { LinkInbox } from "../../navigation/links/link-inbox";
import { appUtil, device } from "../../platform/current-phone";

/** The app's one root store, and the links that guests follow into it. */
export const root = new Root(appUtil, pageStores);
export const links = new LinkInbox(device.incomingLinks);
