import { type ComponentType, startTransition } from "react";
import { AppRegistry } from "react-native";

/** Draws the site into the page, in short steps between which the browser answers the guest. */
export function drawSite(Site: ComponentType) {
  AppRegistry.registerComponent("Site", () => Site);
  startTransition(() =>
    AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") }),
  );
}
