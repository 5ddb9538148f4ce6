import { type ComponentType, startTransition } from "react";
import { AppRegistry } from "react-native";

/** Mounts the site in a transition, so that the browser can handle input while it renders. */
export function drawSite(Site: ComponentType) {
  AppRegistry.registerComponent("Site", () => Site);
  startTransition(() =>
    AppRegistry.runApplication("Site", { rootTag: document.getElementById("root") }),
  );
}
