import { useEffect, useState } from "react";
import { whenIdle } from "vornix/foundation/timing";

/** In milliseconds. */
const transitionTime = 250;

/** Returns the flag's value after a delay. */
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
