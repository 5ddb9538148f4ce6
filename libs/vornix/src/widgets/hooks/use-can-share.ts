import { useIsMobile } from "./use-is-mobile";
import { useIsPlatformMobile } from "./use-is-platform-mobile";

/** Whether guests can pass something on: in the app always, on the site where a phone's browser lets them. */
export function useCanShare(): boolean {
  const isPhoneApp = useIsPlatformMobile();
  const isNarrow = useIsMobile();
  return isPhoneApp || (isNarrow && typeof globalThis.navigator?.share === "function");
}
