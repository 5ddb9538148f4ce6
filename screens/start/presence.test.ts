import { expect, it } from "vitest";
import { Presence } from "./presence";

it("tells of one absence, however the connection comes and goes while the app is away", async () => {
  const told: string[] = [];
  const presence = new Presence(
    { noteAppState: async (state, handOn) => void handOn(state) },
    {
      lastPauseTimeStamp: null,
      onStateChange: async (state) => void told.push(state),
      reloadInProgress: false,
    },
    { leadAgain: () => {} },
  );
  presence.leave("offline");
  presence.leave("background");
  presence.comeBack("offline");
  presence.leave("offline");
  presence.comeBack("background");
  expect(told).toEqual(["background"]);
  presence.comeBack("offline");
  expect(told).toEqual(["background", "active"]);
});
