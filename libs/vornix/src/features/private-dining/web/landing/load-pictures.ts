import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { withinTime } from "vornix/foundation/timing";

/** The longest wait for a text's pictures, in milliseconds. */
const maxWait = 3000;

/** Waits for the visible pictures of a text, because their sizes are unknown until they load. */
export async function loadPictures(html: string) {
  const text = new DOMParser().parseFromString(html, "text/html");
  const pictures = text.querySelectorAll<HTMLImageElement>("img:not([hidden] *)");
  const loads = Array.from(pictures, ({ src }) => Object.assign(new Image(), { src }).decode());
  await ignoreFailure(withinTime(Promise.allSettled(loads), maxWait));
}
