import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** The row for the link to the PDF menu. Without children, it reserves the link's space. */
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
