import { useDeferredValue } from "react";

/**
 * Returns the loading flag, but renders its end with low priority. React then renders the loaded
 * page in short steps, and the browser can respond to the guest in between.
 */
export const useDeferredLoading = (isWaiting: boolean) => useDeferredValue(isWaiting) || isWaiting;
