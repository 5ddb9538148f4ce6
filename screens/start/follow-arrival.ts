import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { RegionEvent } from "../../platform/device/location";
import { logFailure } from "../../platform/log-failure";

/** Stops waiting after this time (ms), because iOS and Android soon suspend a closed app again. */
const backgroundTime = 25_000;
const loadTimeout = 5_000;

/**
 * Handles entering or leaving the region around the order's restaurant. The system may have
 * launched the app only for this event, so `wake` starts the services and stores first.
 */
export async function followArrival(
  { event, region }: RegionEvent,
  root: Root,
  wake: () => Promise<unknown>,
) {
  const work = async () => {
    await wake();
    await handle(
      when(() => Boolean(root.menuList && root.restaurant?.detail), { timeout: loadTimeout }),
    );
    await root.onGeoFenceStateChange(event, region);
  };
  const [failure] = await handle(withinTime(work(), backgroundTime));
  if (failure) logFailure("The arrival was not followed to its end:", failure);
}
