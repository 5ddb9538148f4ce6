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
  appState.leave("offline");
  appState.leave("background");
  appState.comeBack("offline");
  appState.leave("offline");
  appState.comeBack("background");
  expect(told).toEqual(["background"]);
  appState.comeBack("offline");
  expect(told).toEqual(["background", "active"]);
});
