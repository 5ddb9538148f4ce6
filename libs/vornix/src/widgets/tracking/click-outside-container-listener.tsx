import type { ReactNode } from "react";
import { Box, type BoxProps } from "vornix/ui/elements/box";

interface ClickOutsideContainerListenerProps {
  styleProps?: BoxProps;
  children?: ReactNode;
  /** Ignored: presses outside the box aren't detected. */
  onPress?: () => void;
}

/** A box around search fields and drop-down lists. */
export function ClickOutsideContainerListener({
  styleProps,
  children,
}: ClickOutsideContainerListenerProps) {
  return <Box {...styleProps}>{children}</Box>;
}
