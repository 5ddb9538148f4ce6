import { useEffect, useState } from "react";
import { whenIdle } from "vornix/foundation/timing";

/** Turns true when the screen stands and the guest can use it: what is only nice to have can load now. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle;
}
