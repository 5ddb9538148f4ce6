import "../platform/start/load-settings";
import { AppRegistry, Dimensions } from "react-native";
import { conceptCode } from "./environment";
import { coming } from "./frame/coming";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import type { Page } from "./routes/route";
import { device, root, router } from "./start/current-site";
import { followTabs } from "./start/follow-tabs";
import type { Look } from "./start/load-look";
import { fetchStores, loadStores } from "./start/load-stores";

/** Stores that come sooner lead straight to the page; others leave the guest with a spinner. */
const patience = 500;

async function fetchCode(page: Page) {
  // A browser sends few requests at once, and a page's code is dozens. The services are asked first:
  // that takes their client some turns.
  for (let turn = 0; turn < 5; turn++) await new Promise((resolve) => setTimeout(resolve));
  fetchStores(page.screenKey);
  // The page itself says so when its code doesn't come.
  await loadPage(page).catch(() => {});
}

/** Opens the page of the browser's address. */
export async function openPage(loadingLook: Promise<Look>) {
  root.styleCode = conceptCode;
  const readWindow = () => root.onAppLayout(Dimensions.get("window"));
  readWindow();
  Dimensions.addEventListener("change", readWindow);
  followTabs();

  const page = router.visit.found?.page;
  const started = coming(
    Promise.all([loadStores(root, device, page?.screenKey), page && fetchCode(page)]),
  );
  const late = new Promise((resolve) => setTimeout(resolve, patience));
  const look = await loadingLook;
  await Promise.race([started.catch(() => {}), late]);

  AppRegistry.registerComponent("Site", () => () => <Site look={look} started={started} />);
  AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") });
}
