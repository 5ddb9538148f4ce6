import type { MaterialTopTabNavigationOptions } from "@react-navigation/material-top-tabs";
import { Platform } from "react-native";
import type { Color } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";

export const topTabLine = { borderTopLeftRadius: 10, borderTopRightRadius: 10, height: 4 };

/**
 * The style around the pages of top tabs. Without it, a browser scrolls towards the next page when
 * an element there gets the focus.
 */
export const topTabFrame = Platform.OS === "web" ? ({ overflow: "clip" } as object) : undefined;

/**
 * Returns the options of tabs at the top of a screen: no swiping, and a line below the open tab.
 */
export function useTopTabLook(ground: Color, accent: Color) {
  const [backgroundColor, lineColor] = useToken("colors", [ground, accent]);
  return {
    swipeEnabled: false,
    tabBarIndicatorStyle: { ...topTabLine, backgroundColor: lineColor },
    tabBarPressColor: "transparent",
    tabBarStyle: { backgroundColor },
  } satisfies MaterialTopTabNavigationOptions;
}
