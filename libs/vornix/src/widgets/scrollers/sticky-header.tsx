import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";

interface StickyHeaderProps {
  /** Where it stays: below what else sticks to the window's upper edge. */
  top?: string;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** A band in front of what follows it. On a web page it stays at the top while that scrolls. */
export const StickyHeader = ({ children, top = "0px", ref }: StickyHeaderProps) => (
  <Box _web={{ position: "sticky", top }} bg="white" ref={ref} zIndex={20}>
    {children}
  </Box>
);
