import { useIsNarrow } from "./use-is-narrow";
import { useIsPhoneApp } from "./use-is-phone-app";

/**
 * Whether guests can share something: always in the app, on the site only in narrow windows of
 * browsers that support it.
 */
export function useCanShare(): boolean {
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  return isPhoneApp || (isNarrow && typeof globalThis.navigator?.share === "function");
}
