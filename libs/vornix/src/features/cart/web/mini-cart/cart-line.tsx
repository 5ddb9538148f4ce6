import { type ReactNode, useLayoutEffect, useRef } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";

/** A line of the cart. When the guest has removed it, keyboard and screen reader go on near it. */
export function CartLine({ children }: { children: ReactNode }) {
  const line = useRef<View>(null);
  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    return () => leadOn(element);
  }, []);
  return (
    <Box ref={line} tabIndex={-1}>
      {children}
    </Box>
  );
}

/** To the next line, or else to the last one, or to the panel around an empty cart. */
function leadOn(line: HTMLElement) {
  const panel = line.closest<HTMLElement>('[role="dialog"]');
  const next = line.nextElementSibling ?? line.previousElementSibling;
  const place = (next as HTMLElement | null) ?? panel;
  const goOn = () => place?.focus({ preventScroll: true });
  goOn();
  // Under the busy veil nothing takes the focus. When that has gone, the panel gets it.
  if (document.activeElement !== place) panel?.addEventListener("focus", goOn, { once: true });
}
