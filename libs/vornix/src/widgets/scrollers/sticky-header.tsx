import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";

interface StickyHeaderProps {
  /**
   * The distance from the window's upper edge, such as the height of a header that also sticks
   * there.
   */
  top?: string;
  children?: ReactNode;
  ref?: Ref<View>;
}

/**
 * A bar in front of the content that follows. On a web page, it stays at the top while the page
 * scrolls.
 */
export const StickyHeader = ({ children, top = "0px", ref }: StickyHeaderProps) => (
  <Box _web={{ position: "sticky", top }} bg="white" ref={ref} zIndex={20}>
    {children}
  </Box>
);
