import { withinTime } from "vornix/foundation/timing";

const painted = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Until the browser has painted what stands in the page now. A tab behind others isn't painted at all. */
export const nextPicture = () => withinTime(painted(), 500).catch(() => {});
