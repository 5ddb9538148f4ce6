import { type Ref, useCallback } from "react";
import type { KitElement } from "../style/kit";

const ignore = () => {};

/**
 * In the browser a button inside a card that is a button itself has to work, which real
 * `<button>` elements don't allow. So the role is written on a plain element.
 */
export function usePressArea({ native, isDisabled }: KitElement<unknown>): object {
  const isButton = (native.role ?? native.accessibilityRole) === "button";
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
  }
  native.ref = attach;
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
