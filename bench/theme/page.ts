import { completeTheme } from "vornix/ui/style/complete-theme";

/** The brand with the most slots of its own. */
const load = () => import("vornix/theme/jx/theme");

Object.assign(window, {
  async measure() {
    const start = performance.now();
    completeTheme((await load()).theme, "ios");
    return performance.now() - start;
  },
});
