import type { ScrollViewProps } from "react-native";

/** Props by which a wheel comes to rest on a row. */
export const snapProps = (rowHeight: number): ScrollViewProps => ({
  decelerationRate: "fast",
  snapToInterval: rowHeight,
});

export const snappingRow = {};
