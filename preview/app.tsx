import { AppRegistry } from "react-native";
import { App } from "../App";

AppRegistry.registerComponent("Vornix", () => App);
AppRegistry.runApplication("Vornix", { rootTag: document.getElementById("root") });
