import { pause, withinTime } from "vornix/foundation/timing";

const nextFrame = () => new Promise<unknown>(requestAnimationFrame);

async function painted() {
  await nextFrame();
  await nextFrame();
  await pause();
}

/** Resolves when the browser has painted the page, or after 500 ms: hidden tabs are never painted. */
export const nextPaint = () => withinTime(painted(), 500).catch(() => {});
