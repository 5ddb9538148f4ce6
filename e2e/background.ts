import type { Frame, Page } from "playwright-core";
import { setClockAhead } from "./clock";

/** Sends the app to the background with "hidden", and brings it back with "visible". */
export const setVisibility = (app: Page | Frame, state: DocumentVisibilityState) =>
  app.evaluate((value) => {
    Object.defineProperty(document, "visibilityState", { configurable: true, value });
    document.dispatchEvent(new Event("visibilitychange"));
  }, state);

/** Returns to the app after 20 minutes in the background, which restarts it. */
export async function returnAfterTimeout(app: Page) {
  await setVisibility(app, "hidden");
  await app.evaluate(setClockAhead, 20 * 60_000);
  await setVisibility(app, "visible");
}
