import { useImperativeHandle, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import type { ReachableProps } from "./reachable";

const isField = (element: EventTarget | null) =>
  element instanceof HTMLElement &&
  element.matches("textarea, input:not([type=checkbox], [type=radio])");

/**
 * Makes its content inert if it isn't reachable, which blocks screen readers, keys and the pointer.
 * `keepsTyping` delays this while the guest types in a field inside.
 */
export function Reachable({ isReachable, keepsTyping, ref, ...props }: ReachableProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const { activeElement } = document;
    const isTyping = keepsTyping && isField(activeElement) && element.contains(activeElement);
    element.inert = !isReachable && !isTyping;
    if (isReachable || !isTyping) return;
    // The guest may move on to another field, but not to a button.
    const leaveField = ({ relatedTarget }: FocusEvent) => {
      if (!isField(relatedTarget)) element.inert = true;
    };
    element.addEventListener("focusout", leaveField);
    return () => element.removeEventListener("focusout", leaveField);
  }, [isReachable, keepsTyping]);
  return <View aria-hidden={!isReachable || undefined} ref={view} {...props} />;
}
