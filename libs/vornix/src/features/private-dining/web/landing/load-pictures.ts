import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";

/** A text is worth more to the guest than a picture that doesn't come. */
const patience = 3000;

/** Loads what a text shows at once: before, nobody knows how much room its pictures take. */
export async function loadPictures(html: string) {
  const text = new DOMParser().parseFromString(html, "text/html");
  const pictures = text.querySelectorAll<HTMLImageElement>("img:not([hidden] *)");
  const loads = Array.from(pictures, ({ src }) => Object.assign(new Image(), { src }).decode());
  await handle(withinTime(Promise.allSettled(loads), patience));
}
