import { completeTheme } from "vornix/ui/style/complete-theme";
// The app loads its kit before a theme.
import "vornix/ui/style/style-keys";

const load = () => import("vornix/theme/jx/theme");

Object.assign(window, {
  async measure() {
    completeTheme((await load()).theme, "ios");
    const end = performance.now();
    // Phones have the file already, so the time starts after its download.
    const files = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    return end - Math.max(...files.map((file) => file.responseEnd));
  },
});
