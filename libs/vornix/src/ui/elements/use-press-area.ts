import type { KitElement } from "../style/kit";

const ignore = () => {};

/**
 * Returns the native props of a pressable element. A disabled one still catches presses, which
 * would reach the surrounding element otherwise.
 */
export function usePressArea({ native, isDisabled }: KitElement<unknown>): object {
  if (!isDisabled) return native;
  return { ...native, "aria-disabled": true, onLongPress: undefined, onPress: ignore };
}
