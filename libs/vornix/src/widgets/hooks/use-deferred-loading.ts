import { useDeferredValue } from "react";

/**
 * Renders the end of loading with low priority, so that the page can respond to the guest
 * meanwhile.
 */
export const useDeferredLoading = (isWaiting: boolean) => useDeferredValue(isWaiting) || isWaiting;
