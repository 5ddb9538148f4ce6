import { type ReactNode, useEffect, useMemo, useState } from "react";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { RouterContext } from "vornix/widgets/hooks/use-router";
import { routerAtAddress } from "./router-at-address";

/**
 * Creates the functions that open other addresses. If only the query changes, the page stays.
 * Otherwise, the bridge opens the address.
 */
function createNavigation(platformUtil: PlatformUtil, onChange: () => void) {
  const go = (write: "pushState" | "replaceState") => (path: string) => {
    const { origin, pathname, search } = new URL(path, location.href);
    if (origin !== location.origin || pathname !== location.pathname)
      return platformUtil.navigateToRoute(path);
    const url = pathname + search;
    history[write]({ ...history.state, as: url, url }, "", url);
    onChange();
    if (write === "pushState") scrollTo(0, 0);
  };
  const back = () => platformUtil.goBack();
  return { push: go("pushState"), replace: go("replaceState"), back };
}

/** Provides the router for the group's own pages. */
export function PageRouter({ children }: { children?: ReactNode }) {
  const { platformUtil } = useStore();
  const [visit, setVisit] = useState(0);
  const moves = useMemo(
    () => createNavigation(platformUtil, () => setVisit((count) => count + 1)),
    [platformUtil],
  );
  useEffect(() => {
    const follow = () => setVisit((count) => count + 1);
    // A page from the back/forward cache would still be in the state in which the guest left it,
    // for example with a spinner.
    const wake = ({ persisted }: PageTransitionEvent) => persisted && platformUtil.navReload();
    addEventListener("popstate", follow);
    addEventListener("pageshow", wake);
    return () => {
      removeEventListener("popstate", follow);
      removeEventListener("pageshow", wake);
    };
  }, [platformUtil]);
  const router = useMemo(() => routerAtAddress(moves, visit), [moves, visit]);
  return <RouterContext value={router}>{children}</RouterContext>;
}
