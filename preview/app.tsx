/*
 * Runs the app in the page's root element. The settings are imported first because modules run in
 * import order.
 */
import "../platform/start/load-settings";
import "./back-button";
import "./drag-to-scroll";
import { AppRegistry } from "react-native";
import { logToConsole } from "vornix/foundation/log-to-console";
import { MobileApp } from "../App";

logToConsole();
AppRegistry.registerComponent("Vornix", () => MobileApp);
AppRegistry.runApplication("Vornix", { rootTag: document.getElementById("root") });
