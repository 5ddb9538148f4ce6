import { debounce } from "vornix/foundation/timing";
import type { Region } from "vornix/widgets/map/map-props";

const DEBOUNCE_TIME = 500;
/** Smaller relative changes of the width aren't a zoom. */
const NOISE = 0.001;

/**
 * Reports a zoom to analytics when its direction changes, and whether the mouse wheel caused it.
 */
export function createZoomReports(send: (name: string) => void) {
  let width: number | undefined;
  let last = "";
  let isWheel = false;
  const report = debounce((region: Region) => {
    const before = width;
    width = region.longitudeDelta;
    if (before !== undefined && Math.abs(width / before - 1) > NOISE) {
      const direction = width < before ? "in" : "out";
      if (direction !== last) send(`Dynamic map ${isWheel ? "scroll" : ""} zoom ${direction}`);
      last = direction;
    }
    isWheel = false;
  }, DEBOUNCE_TIME);
  return {
    report,
    markWheel: () => {
      isWheel = true;
    },
  };
}
