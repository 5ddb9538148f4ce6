import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";

/** The bar at the lower edge, for the tabs and for the picture of them. */
export function TabBarFrame({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <HStack
      _ios={{ minHeight: `${Math.round(height / 10)}px` }}
      accessibilityRole="tablist"
      alignItems="center"
      bg="mobileBottomTabBackgroundColor"
      pb={`${useInsets().bottom}px`}
      shadow={6}
    >
      {children}
    </HStack>
  );
}
