import "../platform/start/load-settings";
import "./back-button";
import "./drag-to-scroll";
import { AppRegistry } from "react-native";
import { MobileApp } from "../App";

AppRegistry.registerComponent("Vornix", () => MobileApp);
AppRegistry.runApplication("Vornix", { rootTag: document.getElementById("root") });
