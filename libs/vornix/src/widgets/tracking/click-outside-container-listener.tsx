import type { ReactNode } from "react";
import { Box, type BoxProps } from "vornix/ui/elements/box";

interface ClickOutsideContainerListenerProps {
  styleProps?: BoxProps;
  children?: ReactNode;
  /** Ignored. */
  onPress?: () => void;
}

/** A plain box, for the group's own pages. */
export function ClickOutsideContainerListener({
  styleProps,
  children,
}: ClickOutsideContainerListenerProps) {
  return <Box {...styleProps}>{children}</Box>;
}
