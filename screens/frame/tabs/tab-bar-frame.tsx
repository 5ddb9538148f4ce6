import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";

const shadowAbove = { boxShadow: "0 -1px 6px rgba(0, 0, 0, 0.12)" };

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
      style={shadowAbove}
    >
      {children}
    </HStack>
  );
}
