import { useDeferredValue } from "react";

/**
 * Returns `isWaiting`, but renders its change to false with low priority, so that the page can
 * respond to the guest meanwhile.
 */
export const useDeferredLoading = (isWaiting: boolean) => useDeferredValue(isWaiting) || isWaiting;
