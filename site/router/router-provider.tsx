import { type ReactNode, useMemo, useSyncExternalStore } from "react";
import { routerAtAddress } from "vornix/features/web/router-at-address";
import { RouterContext } from "vornix/widgets/hooks/use-router";
import type { SiteRouter, Visit } from "./site-router";

export function useVisit(router: SiteRouter): Visit {
  const current = () => router.visit;
  return useSyncExternalStore(router.subscribe, current, current);
}

/** Provides the site's router to the library's pages and links. */
export function RouterProvider({ router, children }: { router: SiteRouter; children: ReactNode }) {
  const visit = useVisit(router);
  const value = useMemo(() => routerAtAddress(router, visit), [router, visit]);
  return <RouterContext value={value}>{children}</RouterContext>;
}
