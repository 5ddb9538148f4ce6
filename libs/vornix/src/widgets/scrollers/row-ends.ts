import type { NativeScrollEvent } from "react-native";

/**
 * Whether a row stands at its start and at its end. iOS lets it swing beyond both, and a browser
 * may leave the last part of a point.
 */
export const rowEnds = (event: NativeScrollEvent) => ({
  isAtStart: event.contentOffset.x <= 0,
  isAtEnd: event.layoutMeasurement.width + event.contentOffset.x >= event.contentSize.width - 1,
});
