import type { ScrollViewProps, ViewStyle } from "react-native";

/** Browsers let each row say where it comes to rest. */
export const snapProps = (): ScrollViewProps => ({
  style: { overscrollBehavior: "contain", scrollSnapType: "y mandatory" } as ViewStyle,
});

export const snappingRow = { scrollSnapAlign: "center" } as ViewStyle;
