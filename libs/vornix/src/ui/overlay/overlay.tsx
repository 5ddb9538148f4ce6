import { type ReactNode, use, useLayoutEffect, useRef } from "react";
import { Keyboard } from "react-native";
import { focusedElement } from "./focus-and-back";
import { OverlayContext, OverlayHostContext } from "./overlay-context";
import { highestLayer, type OverlayLayer } from "./overlay-stack";

interface OverlayProps {
  isOpen: boolean;
  children: ReactNode;
  layer?: OverlayLayer;
  /** False keeps the screen beneath usable. */
  isBlocking?: boolean;
  /**
   * Closes the keyboard when the overlay opens. Turn it off if the guest types in a field beside
   * the overlay.
   */
  hidesKeyboard?: boolean;
  /**
   * Called on the system's back action or Escape if this is the topmost blocking overlay. Without
   * it, both do nothing.
   */
  onBack?: () => void;
  /** Called when the guest presses the screen beneath, if `isBlocking` is false. */
  onPressBeneath?: () => void;
}

/**
 * Renders its children above the screens while it is open, with the contexts that the host carries.
 * When it closes, its last content is animated out.
 */
export function Overlay(props: OverlayProps) {
  const { children, layer = "sheet", isBlocking = true, onBack, onPressBeneath } = props;
  const { hidesKeyboard = isBlocking && layer !== "busy" } = props;
  const host = use(OverlayHostContext);
  if (!host) throw new Error("An overlay needs an OverlayHost around it.");
  const { stack, carried } = host;
  const parent = use(OverlayContext);
  const isInFront = host.useIsInFront();
  const isCovered = !isInFront || Boolean(parent?.isCovered);
  const isOpen = props.isOpen && !parent?.isClosing;
  const ownLayer = parent ? highestLayer(layer, parent.layer) : layer;
  const key = useRef(0);

  let content = children;
  for (const Context of carried) {
    content = <Context value={use(Context)}>{content}</Context>;
  }

  useLayoutEffect(() => {
    if (!isOpen) return;
    const opened = stack.open({ layer: ownLayer, isBlocking, focused: focusedElement() });
    key.current = opened;
    if (hidesKeyboard) Keyboard.dismiss();
    return () => stack.close(opened);
  }, [isOpen, stack, ownLayer, isBlocking, hidesKeyboard]);

  useLayoutEffect(() => {
    if (isOpen) stack.draw(key.current, { content, onBack, onPressBeneath, isCovered });
  });

  return null;
}
