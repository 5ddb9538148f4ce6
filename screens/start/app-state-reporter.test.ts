import { expect, it } from "vitest";
import { AppStateReporter } from "./app-state-reporter";

it("reports one absence only, even if the connection changes in the background", async () => {
  const told: string[] = [];
  const appState = new AppStateReporter(
    { noteAppState: async (state, handOn) => void handOn(state) },
    {
      lastPauseTimeStamp: null,
      onStateChange: async (state) => void told.push(state),
      reloadInProgress: false,
    },
    { openAgain: () => {} },
  );
  appState.pause("offline");
  appState.pause("background");
  appState.resume("offline");
  appState.pause("offline");
  appState.resume("background");
  expect(told).toEqual(["background"]);
  appState.resume("offline");
  expect(told).toEqual(["background", "active"]);
});
