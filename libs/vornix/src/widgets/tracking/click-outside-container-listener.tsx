import type { ReactNode } from "react";
import { Box, type BoxProps } from "vornix/ui/elements/box";

interface ClickOutsideContainerListenerProps {
  styleProps?: BoxProps;
  children?: ReactNode;
  /** The web page closes a drop-down list by it; on the phone nothing calls it. */
  onPress?: () => void;
}

/** A box around search fields and drop-down lists. */
export function ClickOutsideContainerListener({
  styleProps,
  children,
}: ClickOutsideContainerListenerProps) {
  return <Box {...styleProps}>{children}</Box>;
}
