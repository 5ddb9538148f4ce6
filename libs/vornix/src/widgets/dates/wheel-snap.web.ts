import type { ScrollViewProps, ViewStyle } from "react-native";

/** In browsers, the rows themselves define where the wheel stops. */
export const snapProps = (): ScrollViewProps => ({
  style: { overscrollBehavior: "contain", scrollSnapType: "y mandatory" } as ViewStyle,
});

export const snappingRow = { scrollSnapAlign: "center" } as ViewStyle;
