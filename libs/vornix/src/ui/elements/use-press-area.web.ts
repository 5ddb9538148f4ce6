import { type Ref, useCallback } from "react";
import { keyPresses } from "../overlay/key-presses";
import type { KitElement } from "../style/kit";

const ignore = () => {};

const choices = ["checkbox", "menuitem", "radio", "switch", "tab"];

/** Presses an element by the space bar, which browsers do only for their own controls. */
const pressBySpaceBar = keyPresses((key, focused) => {
  if (key === " ") focused?.click();
  return key === " " && focused !== null;
});

/**
 * Returns the native props of a pressable element. A button becomes a plain element with a role,
 * because a `<button>` can't contain another one, as in a pressable card with a button.
 */
export function usePressArea({ native, isDisabled }: KitElement<unknown>): object {
  const role = native.role ?? native.accessibilityRole;
  const isButton = role === "button";
  const ref = native.ref as Ref<Element> | undefined;
  const attach = useCallback(
    (view: Element | null) => {
      if (isButton) view?.setAttribute("role", "button");
      if (typeof ref === "function") return ref(view);
      if (ref) ref.current = view;
    },
    [isButton, ref],
  );
  if (isButton) {
    native.role = undefined;
    native.accessibilityRole = undefined;
    // In browsers, a selected button needs `aria-pressed` instead of `aria-selected`.
    native["aria-pressed"] = native["aria-selected"];
    native["aria-selected"] = undefined;
  }
  native.ref = attach;
  if (choices.includes(role as string)) Object.assign(native, pressBySpaceBar);
  if (!isDisabled) return native;
  return {
    ...native,
    accessibilityDisabled: true,
    href: undefined,
    onLongPress: undefined,
    onPress: ignore,
    tabIndex: -1,
  };
}
