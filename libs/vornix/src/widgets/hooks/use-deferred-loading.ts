import { useDeferredValue } from "react";

/**
 * Whether a page goes on showing what stands there until its data has come. The page itself is then
 * drawn in short steps, between which the browser answers the guest.
 */
export const useDeferredLoading = (isWaiting: boolean) => useDeferredValue(isWaiting) || isWaiting;
