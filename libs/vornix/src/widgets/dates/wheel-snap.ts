import type { ScrollViewProps } from "react-native";

/** Makes the wheel stop at a row. */
export const snapProps = (rowHeight: number): ScrollViewProps => ({
  decelerationRate: "fast",
  snapToInterval: rowHeight,
});

export const snappingRow = {};
