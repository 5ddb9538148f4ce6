import { createContext, use } from "react";
import type { Animated } from "react-native";
import type { OverlayLayer, OverlayStack } from "./overlay-stack";

interface OverlayHostValue {
  stack: OverlayStack;
  /** Contexts whose values overlays take from the place that opened them. */
  carried: readonly React.Context<never>[];
  /** A hook that returns whether the screen around an overlay is in front. */
  useIsInFront: () => boolean;
}

/** The host that renders the overlays. */
export const OverlayHostContext = createContext<OverlayHostValue | null>(null);

interface OverlayValue {
  layer: OverlayLayer;
  /** From 0 (hidden) to 1 (in place). */
  progress: Animated.Value;
  isClosing: boolean;
  isCovered: boolean;
}

/** The surrounding overlay, or null outside of one. */
export const OverlayContext = createContext<OverlayValue | null>(null);

export function useOverlay(): OverlayValue {
  const overlay = use(OverlayContext);
  if (!overlay) throw new Error("This belongs inside an overlay.");
  return overlay;
}
