import { observable, runInAction } from "mobx";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";

interface Node {
  name?: string;
  state?: { index?: number; routes: readonly Node[] };
}

/**
 * Returns the name of the innermost focused screen, or of its navigator if that hasn't rendered
 * yet.
 */
export function getCurrentRoute({ name = "", state }: Node): string {
  const focused = state?.routes[state.index ?? state.routes.length - 1];
  return focused ? getCurrentRoute(focused) : name;
}

/** Returns the current page, and listeners that update it and report page views to analytics. */
export function usePageChanges() {
  const { platformUtil } = useStore();
  const [page] = useState(() => observable.box("AppStack"));
  const listeners = {
    state({ data }: { data: Node }) {
      const pageName = getCurrentRoute(data);
      // On its first visit, the More tab hasn't reported its initial screen yet.
      runInAction(() => page.set(pageName === "More" ? "Profile" : pageName));
      platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
    },
  };
  return { page, listeners };
}
