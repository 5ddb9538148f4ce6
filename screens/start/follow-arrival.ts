import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { RegionEvent } from "../../platform/device/location";
import { logFailure } from "../../platform/log-failure";

/** The systems give a closed app no more than that. */
const backgroundTime = 25_000;
const longestLoad = 5_000;

/**
 * Acts on a guest's arrival at the restaurant of their order, or their leaving. The system may have
 * started the app for this alone, and ends it with the promise: `wake` brings up what doesn't stand yet.
 */
export async function followArrival(
  { event, region }: RegionEvent,
  root: Root,
  wake: () => Promise<unknown>,
) {
  const work = async () => {
    await wake();
    await handle(
      when(() => Boolean(root.menuList && root.restaurant?.detail), { timeout: longestLoad }),
    );
    await root.onGeoFenceStateChange(event, region);
  };
  const [failure] = await handle(withinTime(work(), backgroundTime));
  if (failure) logFailure("The arrival was not followed to its end:", failure);
}
