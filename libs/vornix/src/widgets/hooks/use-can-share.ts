import { useIsNarrow } from "./use-is-narrow";
import { useIsPhoneApp } from "./use-is-phone-app";

export function useCanShare(): boolean {
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  return isPhoneApp || (isNarrow && typeof globalThis.navigator?.share === "function");
}
