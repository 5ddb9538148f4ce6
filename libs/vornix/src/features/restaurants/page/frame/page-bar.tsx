import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";

/** The fixed bar below the page. */
export function PageBar({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <Box bg="role.page" pb={`${Math.max(bottom, 12)}px`} pt={3} px={4} shadow={5}>
      {children}
    </Box>
  );
}
