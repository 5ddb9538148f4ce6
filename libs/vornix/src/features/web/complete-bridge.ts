import { encryptText } from "vornix/api/encryption/encrypt-text";
import { Persistence } from "vornix/core/persistence/persistence";
import type { PlatformUtil } from "vornix/core/platform-util";
import { PlatformType } from "vornix/foundation/platform-type";
import { pageOfScreen } from "./page-of-screen";

/** What stores and widgets ask beyond the bridge that the group's pages have. */
type Own = "encryptUsingRSA" | "openLink" | "releasePersisted";
export type PageBridge = Omit<PlatformUtil, Own> & Partial<Pick<PlatformUtil, Own>>;

/**
 * Keeps models in one of the page's own stores. Which of their fields are kept is marked in a way of
 * this library's, so another bridge would keep none.
 */
function keepModels(bridge: PageBridge, kind: "Local" | "Session") {
  const [clear, remove] = [`clear${kind}Storage`, `removeFrom${kind}Storage`] as const;
  const models = new Persistence({
    get: (key) => bridge[`getFrom${kind}Storage`](key),
    save: (key, text) => bridge[`saveIn${kind}Storage`](key, text),
  });
  const own = { clear: bridge[clear].bind(bridge), remove: bridge[remove].bind(bridge) };
  bridge[`hydrateUsing${kind}Storage`] = models.hydrate.bind(models);
  // What still waits to be written would bring back what is removed.
  bridge[clear] = (keys) => {
    models.cancelWrites(keys);
    return own.clear(keys);
  };
  bridge[remove] = (key) => {
    models.cancelWrites([key]);
    return own.remove(key);
  };
  globalThis.addEventListener?.("pagehide", () => models.flush());
  return models;
}

/** The group's pages know the addresses of their site, and none of the phone app's screens. */
function leadToPages(bridge: PageBridge) {
  const navigate = bridge.navigateToRoute.bind(bridge);
  bridge.navigateToRoute = (path, params) =>
    navigate(bridge.PLATFORM_TYPE === PlatformType.APP ? path : pageOfScreen(path), params);
}

/** Adds what a bridge of the group's pages lacks. */
export function completeBridge(bridge: PageBridge): PlatformUtil {
  leadToPages(bridge);
  if (!bridge.releasePersisted) {
    const kept = [keepModels(bridge, "Local"), keepModels(bridge, "Session")];
    bridge.releasePersisted = async (key, model) => {
      await Promise.all(kept.map((models) => models.release(key, model)));
    };
  }
  bridge.openLink ??= async (url) => {
    bridge.redirectToURL(url);
    return true;
  };
  bridge.encryptUsingRSA ??= encryptText;
  return bridge as PlatformUtil;
}
