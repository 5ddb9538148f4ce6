import "../platform/start/load-settings";
import { AppRegistry, Dimensions } from "react-native";
import { conceptCode } from "./environment";
import { loadPage } from "./frame/page-view";
import { Site } from "./frame/site";
import { device, root, router } from "./start/current-site";
import { loadLook } from "./start/load-look";
import { loadStores } from "./start/load-stores";

root.styleCode = conceptCode;
const readWindow = () => root.onAppLayout(Dimensions.get("window"));
readWindow();
Dimensions.addEventListener("change", readWindow);

const page = router.visit.found?.page;
const [look] = await Promise.all([
  loadLook(conceptCode),
  loadStores(root, device, page?.screenKey),
  page && loadPage(page),
]);

AppRegistry.registerComponent("Site", () => () => <Site look={look} />);
AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") });
