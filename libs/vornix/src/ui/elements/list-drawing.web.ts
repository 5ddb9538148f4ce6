import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** A browser waits with scrolling while the app draws: so few items at a time, and not far ahead. */
export const listSteps = {
  maxToRenderPerBatch: 2,
  updateCellsBatchingPeriod: 16,
  windowSize: 7,
};

const block = { display: "block" } as unknown as ViewStyle;
/** Styles that mean something in a flexible box only. */
const flexible = /^(align|justify|flex|gap|rowGap|columnGap)/;

/**
 * The style of what a list scrolls. In a flexible box, which React Native makes of everything, the
 * browser goes through all items again whenever one is added; in a plain block it doesn't.
 */
export function listContent(
  style: StyleProp<ViewStyle>,
  isHorizontal: boolean,
): StyleProp<ViewStyle> {
  if (isHorizontal) return style;
  if (!style) return block;
  const isFlexible = Object.keys(StyleSheet.flatten(style)).some((name) => flexible.test(name));
  return isFlexible ? style : [style, block];
}
