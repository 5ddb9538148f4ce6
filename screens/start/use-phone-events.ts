import { useEffect } from "react";
import { AppState, Dimensions, Keyboard } from "react-native";
import { device } from "../../platform/current-phone";
import type { ServicesGuard } from "../../platform/start/services-guard";
import type { AppStateReporter } from "./app-state-reporter";
import { root } from "./current-app";

/** Reports changes of the window, the keyboard, the app's state and the connection. */
export function usePhoneEvents(guard: ServicesGuard, appState: AppStateReporter) {
  useEffect(() => {
    const readWindow = () => {
      const { height, width } = Dimensions.get("window");
      return { height, width };
    };
    // If a geofence event has launched the app, there was no window to measure before.
    root.onAppLayout(readWindow());
    const subscriptions = [
      Dimensions.addEventListener("change", () => root.onAppLayout(readWindow())),
      // While the keyboard is open, its height replaces that of the window.
      Keyboard.addListener("keyboardDidShow", ({ endCoordinates: { height } }) =>
        root.onAppLayout({ ...readWindow(), height, keyboardShown: true }),
      ),
      Keyboard.addListener("keyboardDidHide", () =>
        root.onAppLayout({ ...readWindow(), keyboardShown: false }),
      ),
      AppState.addEventListener("change", (state) =>
        state === "active" ? appState.resume("background") : appState.pause("background"),
      ),
    ];
    const stopWatching = device.connectivity.onChange(guard.noteConnection);
    return () => {
      for (const subscription of subscriptions) subscription?.remove();
      stopWatching();
    };
  }, [guard, appState]);
}
