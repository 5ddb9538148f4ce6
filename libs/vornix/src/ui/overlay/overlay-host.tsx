import { type ReactNode, useCallback, useMemo, useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { KitContext } from "../style/kit-context";
import { useBackAction } from "./focus-and-back";
import { OverlayHostContext } from "./overlay-context";
import { OverlaySlot } from "./overlay-slot";
import { OverlayStack } from "./overlay-stack";
import { OverlayWindow } from "./overlay-window";
import { Reachable } from "./reachable";

interface OverlayHostProps {
  /** What the overlays cover: the app or the site. */
  children: ReactNode;
}

/**
 * Renders its children, and above them all overlays in the order of their layers. The guest can't
 * press anything beneath a blocking overlay.
 *
 * - `onClose` and `onBack` are called for the guest's own gesture only, not when `isOpen` is
 *   cleared.
 * - An overlay is hidden while another screen covers the one that opened it.
 * - An overlay that a store opens by a flag belongs in `features/store-notices.tsx`, not in a
 *   screen.
 * - Import an overlay's code with `lazyDialog`: if it fails to load, the screen stays.
 */
export function OverlayHost({ children }: OverlayHostProps) {
  const [stack] = useState(() => new OverlayStack());
  const entries = useSyncExternalStore(stack.subscribe, stack.current, stack.current);
  const top = stack.topBlocking();
  const topIndex = top ? entries.indexOf(top) : 0;
  const isBusy = top?.layer === "busy";

  const handleBack = useCallback(() => stack.topBlocking()?.onBack?.(), [stack]);
  useBackAction(top !== undefined, handleBack);

  const handlePressBeneath = useCallback(() => {
    stack.pressBeneath();
    return false;
  }, [stack]);

  const host = useMemo(
    () => ({
      stack,
      carried: [KitContext] as unknown as React.Context<never>[],
      useIsInFront: () => true,
    }),
    [stack],
  );
  return (
    <OverlayHostContext value={host}>
      <View style={styles.fill}>
        <Reachable
          isReachable={!top}
          keepsTyping={isBusy}
          onStartShouldSetResponderCapture={handlePressBeneath}
          style={styles.fill}
        >
          {children}
        </Reachable>
        {entries.length > 0 && (
          <OverlayWindow isBlocking={top !== undefined}>
            {entries.map((entry, index) => (
              <OverlaySlot
                key={entry.key}
                entry={entry}
                isReachable={index >= topIndex}
                keepsTyping={isBusy}
                stack={stack}
              />
            ))}
          </OverlayWindow>
        )}
      </View>
    </OverlayHostContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
