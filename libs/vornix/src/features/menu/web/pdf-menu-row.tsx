import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** Holds the way to the menu as a document, and keeps its room while that is on its way. */
export const PdfMenuRow = ({ children }: { children?: ReactNode }) => (
  <Box
    alignItems="center"
    minHeight="44px"
    my={useIsNarrow() ? 2 : 0}
    variant="pdfMenuButtonContainer"
  >
    {children}
  </Box>
);
