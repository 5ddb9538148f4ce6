import type { MaterialTopTabNavigationOptions } from "@react-navigation/material-top-tabs";
import { Platform } from "react-native";
import type { Color } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";

export const topTabLine = { borderTopLeftRadius: 10, borderTopRightRadius: 10, height: 4 };

/**
 * The style around the pages of such tabs. A browser would otherwise scroll towards the page beside
 * when something takes the focus.
 */
export const topTabFrame = Platform.OS === "web" ? ({ overflow: "clip" } as object) : undefined;

/** Tabs at a screen's top: the guest presses them, and a line marks the open one. */
export function useTopTabLook(ground: Color, accent: Color) {
  const [backgroundColor, lineColor] = useToken("colors", [ground, accent]);
  return {
    swipeEnabled: false,
    tabBarIndicatorStyle: { ...topTabLine, backgroundColor: lineColor },
    tabBarPressColor: "transparent",
    tabBarStyle: { backgroundColor },
  } satisfies MaterialTopTabNavigationOptions;
}
