import { useIsNarrow } from "./use-is-narrow";
import { useIsPhoneApp } from "./use-is-phone-app";

/** Whether guests can pass something on: in the app always, on the site where a phone's browser lets them. */
export function useCanShare(): boolean {
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  return isPhoneApp || (isNarrow && typeof globalThis.navigator?.share === "function");
}
