import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { WaitListVisibityRoute } from "../../check-in/check-in-routes";
import type { VisitLink } from "../../check-in/open-visit";

/**
 * Loads the visit of a link, and loads again when the link changes. The component must be an
 * observer.
 */
export function useOpenedVisit(link: VisitLink) {
  const root = useStore();
  const latest = useLatest(link);
  const [loads] = useState(() => new LatestRequest());
  const [isLoading, setIsLoading] = useState(true);

  async function load(isFirst = false) {
    const isNewest = loads.start();
    setIsLoading(true);
    if (isFirst) await ignoreFailure(root.initComponent("WaitListVisibility", true));
    if (isNewest()) await ignoreFailure(root.waitListVisibility?.tryAutoCheckin(latest.current));
    if (isNewest()) setIsLoading(false);
  }
  const { token, corporationId, locationNumber, visitId } = link;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the link's values matter, not the object
  useEffect(() => {
    void load(true);
  }, [token, corporationId, locationNumber, visitId]);
  return { ...useShownRoute(), isLoading, refresh: () => load() };
}

interface Shown {
  /** The store's route. */
  current?: WaitListVisibityRoute | null;
  last: WaitListVisibityRoute | null;
  /** The view's React key, which changes after a visit was opened. */
  times: number;
}

/** Returns the view to show. While the same visit loads again, the last view stays. */
function useShownRoute() {
  const visit = useStore().waitListVisibility;
  const [shown, setShown] = useState<Shown>({ last: null, times: 0 });
  const route = visit?.route;
  const isKnown = Boolean(visit?.waitListVisibilityModel.visitData);
  const last = route ?? (isKnown ? shown.last : null);
  if (route !== shown.current || last !== shown.last) {
    const isLoaded = Boolean(route) && !shown.current;
    const times = shown.times + (isLoaded ? 1 : 0);
    setShown({ current: route, last, times });
  }
  return { route: last, times: shown.times };
}
