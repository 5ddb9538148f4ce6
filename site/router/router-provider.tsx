import { type ReactNode, useMemo, useSyncExternalStore } from "react";
import { type Router, RouterContext } from "vornix/widgets/hooks/use-router";
import type { SiteRouter, Visit } from "./site-router";

export function useVisit(router: SiteRouter): Visit {
  const current = () => router.visit;
  return useSyncExternalStore(router.subscribe, current, current);
}

/** Hands the site's router to the library's pages and links. */
export function RouterProvider({ router, children }: { router: SiteRouter; children: ReactNode }) {
  const visit = useVisit(router);
  const value = useMemo(() => toRouter(router, visit), [router, visit]);
  return <RouterContext value={value}>{children}</RouterContext>;
}

const toRouter = ({ push, replace, back }: SiteRouter, _visit: Visit): Router => ({
  push,
  replace,
  back,
  // Pages may write the address themselves, without a move.
  get asPath() {
    return location.pathname + location.search;
  },
  get pathname() {
    return location.pathname;
  },
  get query() {
    return Object.fromEntries(new URLSearchParams(location.search));
  },
});
