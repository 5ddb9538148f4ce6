import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";

interface StickyHeaderProps {
  /** The distance from the window's upper edge. */
  top?: string;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** A bar that stays at the top while a web page scrolls. */
export const StickyHeader = ({ children, top = "0px", ref }: StickyHeaderProps) => (
  <Box _web={{ position: "sticky", top }} bg="white" ref={ref} zIndex={20}>
    {children}
  </Box>
);
