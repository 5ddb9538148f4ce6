import { type ReactNode, use, useLayoutEffect, useRef } from "react";
import { Keyboard } from "react-native";
import { OverlayContext, OverlayHostContext } from "./overlay-context";
import { highestLayer, type OverlayLayer } from "./overlay-stack";
import { focusedElement } from "./system-reach";

interface OverlayProps {
  isOpen: boolean;
  children: ReactNode;
  layer?: OverlayLayer;
  /** False for what only explains, such as a tooltip: the screen beneath stays in use. */
  isBlocking?: boolean;
  /** The keyboard would cover what opens, unless that stands beside the field that is typed in. */
  hidesKeyboard?: boolean;
  /** The system's back action, or Escape. Without it, the back action does nothing meanwhile. */
  onBack?: () => void;
  /** The guest goes on with the screen beneath, for what leaves it in use. */
  onPressBeneath?: () => void;
}

/**
 * Draws its children above the screens while it is open. They keep the contexts that the host
 * carries. Closing starts at once for the guest; what is seen moves out as it was last drawn.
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
