import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";

/** The bar with the buttons at the bottom of a screen. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <HStack
    alignItems="center"
    bg="mobileAppAuthBg"
    borderColor="lockerDivider"
    borderTopWidth={1}
    pb={`${useInsets().bottom + 12}px`}
    pt="12px"
    px={4}
    space={3}
  >
    {children}
  </HStack>
);
