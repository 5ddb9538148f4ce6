import { expect, it } from "vitest";
import { AppStateReporter } from "./app-state-reporter";

it("tells of one absence, however the connection comes and goes while the app is away", async () => {
  const told: string[] = [];
  const appState = new AppStateReporter(
    { noteAppState: async (state, handOn) => void handOn(state) },
    {
      lastPauseTimeStamp: null,
      onStateChange: async (state) => void told.push(state),
      reloadInProgress: false,
    },
    { leadAgain: () => {} },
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
