import { startTransition, useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { router } from "../start/current-router";
import { fetchCode } from "../start/fetch-code";
import { nextPaint } from "../start/next-paint";
import { pause } from "../start/pause";
import { askForMenu } from "../start/prefetch";

export interface Stores {
  /** Null while its code is on the way. */
  root: Root | null;
  /** What the frame draws with the stores. */
  parts?: typeof import("./store-parts");
  /** They have loaded what the page needs. */
  areReady?: boolean;
  failure?: unknown;
}

/**
 * Opens the stores once the page's first picture stands: their code is most of the site's, and the
 * services are asked then.
 */
export function useStores(): Stores {
  const [stores, setStores] = useState<Stores>({ root: null });
  useEffect(() => {
    const change = (next: Partial<Stores>) =>
      startTransition(() => setStores((before) => ({ ...before, ...next })));
    const { page } = router.visit.found ?? {};
    async function open() {
      if (page?.screenKey === "Menu") void askForMenu();
      // By themselves, since the browser can't answer the guest while it reads code.
      import("vornix/api/api-services").catch(() => {});
      import("vornix/core/root").catch(() => {});
      await pause();
      const opening = import("../start/open-stores");
      const code = page && fetchCode(page);
      const { parts, root, startStores } = await opening;
      change({ root, parts });
      await pause();
      await Promise.all([startStores(page?.screenKey), code]);
      change({ areReady: true });
    }
    nextPaint()
      .then(open)
      .catch((failure) => change({ failure }));
  }, []);
  return stores;
}
