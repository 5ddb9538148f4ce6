import { useState } from "react";
import { handle } from "vornix/foundation/handle";
import { useIsShown } from "./use-is-shown";

/**
 * Runs a button's action, and tells whether it still runs: the button shows that, and ignores
 * further presses meanwhile.
 */
export function useOneRun(action: () => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();
  async function run() {
    if (isBusy) return;
    setIsBusy(true);
    await handle(Promise.resolve(action()));
    if (isShown.current) setIsBusy(false);
  }
  return { isBusy, run: () => void run() };
}
