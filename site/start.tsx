import "../platform/start/load-settings";
import { AppRegistry, Dimensions } from "react-native";
import { conceptCode } from "./environment";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import { device, root, router } from "./start/current-site";
import { followTabs } from "./start/follow-tabs";
import { loadLook } from "./start/load-look";
import { loadStores } from "./start/load-stores";

root.styleCode = conceptCode;
const readWindow = () => root.onAppLayout(Dimensions.get("window"));
readWindow();
Dimensions.addEventListener("change", readWindow);
followTabs();

const page = router.visit.found?.page;
const started = Promise.all([
  loadStores(root, device, page?.screenKey),
  // The page itself says so when its code doesn't come.
  page && loadPage(page).catch(() => {}),
]);
const look = await loadLook(conceptCode);

/** Where the stores come so soon, the page is the first thing that the guest sees. */
const patience = 500;
await Promise.race([
  started.catch(() => {}),
  new Promise((resolve) => setTimeout(resolve, patience)),
]);

AppRegistry.registerComponent("Site", () => () => <Site look={look} started={started} />);
AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") });
