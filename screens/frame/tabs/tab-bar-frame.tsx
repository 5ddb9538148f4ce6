import { type ReactNode, use } from "react";
import { useWindowDimensions } from "react-native";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { KitContext } from "vornix/ui/style/kit-context";

const shadowAbove = { boxShadow: "0 -1px 6px rgba(0, 0, 0, 0.12)" };

/** The tab bar's smallest height without the bottom inset, in points. */
const cellHeight = 56;

/** Returns the height of the tab bar, including the bottom inset. */
export function useTabBarHeight(): number {
  const { platform } = use(KitContext).setting;
  const { height } = useWindowDimensions();
  const needed = cellHeight + useInsets().bottom;
  return platform === "ios" ? Math.max(needed, Math.round(height / 10)) : needed;
}

export function TabBarFrame({ children }: { children: ReactNode }) {
  return (
    <HStack
      accessibilityRole="tablist"
      alignItems="center"
      bg="mobileBottomTabBackgroundColor"
      height={`${useTabBarHeight()}px`}
      pb={`${useInsets().bottom}px`}
      style={shadowAbove}
    >
      {children}
    </HStack>
  );
}
