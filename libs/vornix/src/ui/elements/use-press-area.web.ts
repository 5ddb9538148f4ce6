import { type Ref, useCallback } from "react";
import { keyPresses } from "../overlay/key-presses";
import type { KitElement } from "../style/kit";

const ignore = () => {};

const choices = ["checkbox", "menuitem", "radio", "switch", "tab"];

/** Browsers press a button by the space bar, but nothing that only has the role of a choice. */
const pressBySpaceBar = keyPresses((key, focused) => {
  if (key === " ") focused?.click();
  return key === " " && focused !== null;
});

/**
 * In the browser a button inside a card that is a button itself has to work, which real
 * `<button>` elements don't allow. So the role is written on a plain element.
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
    // What phones call a selected button is a pressed one in browsers.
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
