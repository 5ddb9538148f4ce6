import "../platform/start/load-settings";
import { logToConsole } from "vornix/foundation/log-to-console";
import { withinTime } from "vornix/foundation/timing";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import { router } from "./start/current-router";
import { drawSite } from "./start/draw-site";
import { prefetchedData } from "./start/first-page";
import type { Look } from "./start/load-look";
import { loadPart } from "./start/load-part";

logToConsole();

/** How long the first render waits for the prefetched data. */
const patience = 2000;

/** Renders the site before its stores have loaded. */
export async function openPage(look: Look) {
  const page = router.visit.found?.page;
  const { loadShell, needsNoStores } = page?.options ?? {};
  const [prefetched] = await Promise.all([
    withinTime(prefetchedData, patience).catch(() => null),
    // If the code fails to load, the page's error boundary shows a message.
    page && needsNoStores && loadPage(page).catch(() => {}),
    loadShell && loadPart(loadShell).catch(() => {}),
  ]);
  drawSite(() => <Site known={prefetched} look={look} />);
}
