import { useEffect, useState } from "react";
import { whenIdle } from "vornix/foundation/timing";

/** Long enough for a screen that comes in to stand where it belongs. */
const moment = 250;

/** The flag, as late as the screen has come to rest after a change. */
export function useDelayedFlag(flag: boolean): boolean {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stopWaiting = whenIdle(() => {
      timer = setTimeout(() => setSettled(flag), moment);
    });
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [flag]);
  return settled;
}
