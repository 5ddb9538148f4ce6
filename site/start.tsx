import "../platform/start/load-settings";
import { AppRegistry } from "react-native";
import { withinTime } from "vornix/foundation/timing";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import { router } from "./start/current-router";
import { earlyAnswers } from "./start/early-answers";
import type { Look } from "./start/load-look";

/** Answers that come later change the page when it already stands. */
const patience = 500;

/** Draws at once what the page of the browser's address shows without the stores; these follow. */
export async function openPage(loadingLook: Promise<Look>) {
  const page = router.visit.found?.page;
  const [look, known] = await Promise.all([
    loadingLook,
    withinTime(earlyAnswers, patience).catch(() => null),
    // The page itself says so when its code doesn't come.
    page?.options.needsNoStores && loadPage(page).catch(() => {}),
  ]);

  AppRegistry.registerComponent("Site", () => () => <Site known={known} look={look} />);
  AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") });
}
