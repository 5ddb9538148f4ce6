import type { StoreFactories } from "vornix/core/page-stores";
import { Root } from "vornix/core/root";
import { LinkInbox } from "../../navigation/links/link-inbox";
import { appUtil, device } from "../../platform/current-phone";

const factories: StoreFactories = {};

export const root = new Root(appUtil, factories);
export const links = new LinkInbox(device.incomingLinks);

/** Loads the features' stores. Their code is large, so the first requests don't wait for it. */
export async function loadPageStores() {
  const { pageStores } = await import("vornix/features/page-stores");
  Object.assign(factories, pageStores);
}
