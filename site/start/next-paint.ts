import { withinTime } from "vornix/foundation/timing";
import { pause } from "./pause";

const nextFrame = () => new Promise<unknown>(requestAnimationFrame);

/** What is drawn in one frame can be seen by the next. */
async function painted() {
  await nextFrame();
  await nextFrame();
  await pause();
}

/** Until the browser has painted what stands in the page now. A tab behind others isn't painted at all. */
export const nextPaint = () => withinTime(painted(), 500).catch(() => {});
