import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";

export const LayoutContainer = ({ children }: { children?: ReactNode }) => (
  <Box bg="bodyBg">{children}</Box>
);
