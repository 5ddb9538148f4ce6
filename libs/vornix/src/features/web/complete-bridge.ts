import { encryptText } from "vornix/api/encryption/encrypt-text";
import { Persistence } from "vornix/core/persistence/persistence";
import type { PlatformUtil } from "vornix/core/platform-util";
import { PlatformType } from "vornix/foundation/platform-type";
import { pageOfScreen } from "./page-of-screen";

/** Members that the bridge of the group's own pages may lack. */
type Own = "encryptUsingRSA" | "openLink" | "releasePersisted";
export type PageBridge = Omit<PlatformUtil, Own> & Partial<Pick<PlatformUtil, Own>>;

/**
 * Saves models in the page's local or session storage. A `hydrateUsing…` method that the bridge
 * brings is replaced: it may not support this library's `@persisted` fields.
 */
function keepModels(bridge: PageBridge, kind: "Local" | "Session") {
  const [clear, remove] = [`clear${kind}Storage`, `removeFrom${kind}Storage`] as const;
  const models = new Persistence({
    get: (key) => bridge[`getFrom${kind}Storage`](key),
    save: (key, text) => bridge[`saveIn${kind}Storage`](key, text),
  });
  const own = { clear: bridge[clear].bind(bridge), remove: bridge[remove].bind(bridge) };
  bridge[`hydrateUsing${kind}Storage`] = models.hydrate.bind(models);
  // A pending write would restore the removed data.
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

function translateRoutes(bridge: PageBridge) {
  const navigate = bridge.navigateToRoute.bind(bridge);
  bridge.navigateToRoute = (path, params) =>
    navigate(bridge.PLATFORM_TYPE === PlatformType.APP ? path : pageOfScreen(path), params);
}

export function completeBridge(bridge: PageBridge): PlatformUtil {
  translateRoutes(bridge);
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
