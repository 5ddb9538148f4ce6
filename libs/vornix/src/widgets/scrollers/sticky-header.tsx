import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";

/** A band in front of what follows it. On a web page it stays at the top while that scrolls. */
export const StickyHeader = ({ children }: { children?: ReactNode }) => (
  <Box _web={{ position: "sticky", top: 0 }} bg="white" zIndex={20}>
    {children}
  </Box>
);
