import { createContext, use } from "react";
import type { Animated } from "react-native";
import type { OverlayLayer, OverlayStack } from "./overlay-stack";

interface OverlayHostValue {
  stack: OverlayStack;
  /** Contexts that an overlay keeps from the place that opened it. */
  carried: readonly React.Context<never>[];
  /** A hook: whether the screen around an overlay is in front. */
  useIsInFront: () => boolean;
}

/** The host that draws what opens above the screens. */
export const OverlayHostContext = createContext<OverlayHostValue | null>(null);

interface OverlayValue {
  layer: OverlayLayer;
  /** From 0, out of sight, to 1, in place. */
  progress: Animated.Value;
  isClosing: boolean;
  isCovered: boolean;
}

/** The overlay in which an element stands, if it stands in one. */
export const OverlayContext = createContext<OverlayValue | null>(null);

export function useOverlay(): OverlayValue {
  const overlay = use(OverlayContext);
  if (!overlay) throw new Error("This belongs inside an overlay.");
  return overlay;
}
