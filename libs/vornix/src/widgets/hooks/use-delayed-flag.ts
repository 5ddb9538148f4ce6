import { useEffect, useState } from "react";
import { whenIdle } from "vornix/foundation/timing";

/** In milliseconds. Long enough for a screen's opening transition. */
const transitionTime = 250;

/** Follows the flag with a delay: the app must be idle first, and then 250 ms must pass. */
export function useDelayedFlag(flag: boolean): boolean {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stopWaiting = whenIdle(() => {
      timer = setTimeout(() => setSettled(flag), transitionTime);
    });
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [flag]);
  return settled;
}
