import { observable, runInAction } from "mobx";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";

interface Node {
  name?: string;
  state?: { index?: number; routes: readonly Node[] };
}

/** The innermost screen in front. A navigator that isn't drawn yet stands for its screens. */
export function getCurrentRoute({ name = "", state }: Node): string {
  const focused = state?.routes[state.index ?? state.routes.length - 1];
  return focused ? getCurrentRoute(focused) : name;
}

/** Reports each page that the guest sees to analytics, and tells which one it is. */
export function usePageChanges() {
  const { platformUtil } = useStore();
  const [page] = useState(() => observable.box("AppStack"));
  const listeners = {
    state({ data }: { data: Node }) {
      const pageName = getCurrentRoute(data);
      // The More tab opens on its menu, which hasn't told its name by then.
      runInAction(() => page.set(pageName === "More" ? "Profile" : pageName));
      platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
    },
  };
  return { page, listeners };
}
