import { type ReactNode, useLayoutEffect, useRef } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";

/** A line of the cart. When it is removed, the focus stays in the cart. */
export function CartLine({ children }: { children: ReactNode }) {
  const line = useRef<View>(null);
  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    return () => focusNeighbor(element);
  }, []);
  return (
    <Box ref={line} tabIndex={-1}>
      {children}
    </Box>
  );
}

/** Focuses the next line, or else the previous one, or the panel if the cart is empty. */
function focusNeighbor(line: HTMLElement) {
  const panel = line.closest<HTMLElement>('[role="dialog"]');
  const next = line.nextElementSibling ?? line.previousElementSibling;
  const target = (next as HTMLElement | null) ?? panel;
  const focus = () => target?.focus({ preventScroll: true });
  focus();
  // If the target can't get the focus yet, it gets the focus when the panel does.
  if (document.activeElement !== target) panel?.addEventListener("focus", focus, { once: true });
}
