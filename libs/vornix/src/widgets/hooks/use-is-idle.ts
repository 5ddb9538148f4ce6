import { useEffect, useState } from "react";
import { whenIdle } from "vornix/foundation/timing";

/** Turns true shortly after the widget's first render, to delay what isn't needed at once. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle;
}
