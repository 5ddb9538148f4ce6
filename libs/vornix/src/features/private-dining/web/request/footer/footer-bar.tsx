import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";

/** A bar that sticks to the window's lower edge. */
export const FooterBar = ({ children }: { children: ReactNode }) => (
  <HStack
    _web={{ position: "sticky" }}
    alignItems="center"
    bg="role.card"
    bottom={0}
    justifyContent="space-between"
    px={{ base: 5, md: 16 }}
    py={{ base: 3, md: 5 }}
    shadow={14}
    space={4}
    zIndex={1}
  >
    {children}
  </HStack>
);
