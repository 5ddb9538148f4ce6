import "../platform/start/load-settings";
import { logToConsole } from "vornix/foundation/log-to-console";
import { withinTime } from "vornix/foundation/timing";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import { router } from "./start/current-router";
import { drawSite } from "./start/draw-site";
import { known } from "./start/first-page";
import type { Look } from "./start/load-look";
import { loadPart } from "./start/load-part";

logToConsole();

/** Answers that come later change the page when it already stands; the first picture stays so long. */
const patience = 2000;

/** Draws at once what the page of the browser's address shows without the stores; these follow. */
export async function openPage(look: Look) {
  const page = router.visit.found?.page;
  const { loadShell, needsNoStores } = page?.options ?? {};
  const [answers] = await Promise.all([
    withinTime(known, patience).catch(() => null),
    // The page itself says so when its code doesn't come.
    page && needsNoStores && loadPage(page).catch(() => {}),
    loadShell && loadPart(loadShell).catch(() => {}),
  ]);
  drawSite(() => <Site known={answers} look={look} />);
}
