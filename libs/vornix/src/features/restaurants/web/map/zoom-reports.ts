import { debounce } from "vornix/foundation/timing";
import type { Region } from "vornix/widgets/map/map-props";

const REST = 500;
/** A map that is only moved changes its width a little. */
const NOISE = 0.001;

/** Tells analytics when the guest zooms the other way than before, and whether by the wheel. */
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
  }, REST);
  return {
    report,
    markWheel: () => {
      isWheel = true;
    },
  };
}
