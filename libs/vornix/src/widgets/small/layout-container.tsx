import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";

/** The background of a page on the web site. */
export const LayoutContainer = ({ children }: { children?: ReactNode }) => (
  <Box bg="bodyBg">{children}</Box>
);
