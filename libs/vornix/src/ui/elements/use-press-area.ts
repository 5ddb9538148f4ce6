import type { KitElement } from "../style/kit";

const ignore = () => {};

/**
 * Completes the native props of an element that can be pressed. A disabled one goes on taking
 * presses and does nothing with them: otherwise what lies around it would get them.
 */
export function usePressArea({ native, isDisabled }: KitElement<unknown>): object {
  if (!isDisabled) return native;
  return { ...native, "aria-disabled": true, onLongPress: undefined, onPress: ignore };
}
