import { startTransition, useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { pause } from "vornix/foundation/timing";
import { router } from "../start/current-router";
import { fetchCode } from "../start/fetch-code";
import { nextPaint } from "../start/next-paint";
import { prefetchMenu } from "../start/prefetch";

export interface Stores {
  /** Null until its code has loaded. */
  root: Root | null;
  /** The components of the frame that need the stores. */
  parts?: typeof import("./store-parts");
  /** True once the page can use the stores. */
  areReady?: boolean;
  failure?: unknown;
}

/** Loads and starts the stores after the first paint, because their code is large. */
export function useStores(): Stores {
  const [stores, setStores] = useState<Stores>({ root: null });
  useEffect(() => {
    const change = (next: Partial<Stores>) =>
      startTransition(() => setStores((before) => ({ ...before, ...next })));
    const { page } = router.visit.found ?? {};
    async function open() {
      if (page?.screenKey === "Menu") void prefetchMenu();
      // Imported separately, because the browser can't handle input while it parses a file.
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
