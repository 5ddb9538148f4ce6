import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";

/** Holds the way to the menu as a document, and keeps its room while that is on its way. */
export const PdfMenuRow = ({ children }: { children?: ReactNode }) => (
  <Box
    alignItems="center"
    minHeight="44px"
    my={useIsMobile() ? 2 : 0}
    variant="pdfMenuButtonContainer"
  >
    {children}
  </Box>
);
