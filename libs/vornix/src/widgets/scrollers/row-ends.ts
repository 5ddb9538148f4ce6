import type { NativeScrollEvent } from "react-native";

/**
 * Returns whether a row is scrolled to its start and to its end. Browsers may stop a fraction of a
 * point before the end.
 */
export const rowEnds = (event: NativeScrollEvent) => ({
  isAtStart: event.contentOffset.x <= 0,
  isAtEnd: event.layoutMeasurement.width + event.contentOffset.x >= event.contentSize.width - 1,
});
