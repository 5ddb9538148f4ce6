import { memo, useEffect, useMemo, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useFocusInside } from "./focus-and-back";
import { moveTo } from "./motion";
import { OverlayContext } from "./overlay-context";
import { OverlayErrorBoundary } from "./overlay-error-boundary";
import type { OverlayEntry, OverlayStack } from "./overlay-stack";
import { Reachable } from "./reachable";

interface OverlaySlotProps {
  entry: OverlayEntry;
  isReachable: boolean;
  keepsTyping: boolean;
  stack: OverlayStack;
}

/** Renders one overlay, animates it in and out, and removes it from the stack at the end. */
export const OverlaySlot = memo(function OverlaySlot({
  entry,
  isReachable,
  keepsTyping,
  stack,
}: OverlaySlotProps) {
  const { key, layer, isClosing, isCovered, isBlocking, focusedBefore, onBack, content } = entry;
  const view = useRef<View>(null);
  const [progress] = useState(() => new Animated.Value(0));
  const isInUse = isReachable && !isClosing && !isCovered;
  useFocusInside(view, isInUse && isBlocking, focusedBefore);

  useEffect(() => {
    if (isClosing) moveTo(progress, 0, { onEnd: () => stack.remove(key) });
    else moveTo(progress, 1);
  }, [isClosing, key, progress, stack]);

  const context = useMemo(
    () => ({ layer, progress, isClosing, isCovered }),
    [layer, progress, isClosing, isCovered],
  );
  function leave() {
    stack.close(key);
    onBack?.();
  }
  // Catches the second press of a double tap, so that it doesn't reach the screen beneath.
  const catchesPress = isClosing && !isCovered && isBlocking && layer !== "busy";
  return (
    <>
      {catchesPress && <View style={StyleSheet.absoluteFill} />}
      <Reachable
        isReachable={isInUse}
        keepsTyping={keepsTyping && !isClosing}
        onAccessibilityEscape={onBack}
        pointerEvents={isClosing ? "none" : "box-none"}
        ref={view}
        style={[StyleSheet.absoluteFill, isCovered && styles.covered]}
      >
        <OverlayContext value={context}>
          <OverlayErrorBoundary onClose={leave}>{content}</OverlayErrorBoundary>
        </OverlayContext>
      </Reachable>
    </>
  );
});

const styles = StyleSheet.create({ covered: { display: "none" } });
