import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/**
 * Renders few items at a time and not far ahead, because rendering blocks scrolling in a browser.
 */
export const listSteps = {
  maxToRenderPerBatch: 2,
  updateCellsBatchingPeriod: 16,
  windowSize: 7,
};

const block = { display: "block" } as unknown as ViewStyle;
/** Styles with which the content stays a flex container. */
const flexible = /^(align|justify|flex|gap|rowGap|columnGap)/;

/**
 * Returns the style of a list's content container. Where possible, it is a block instead of React
 * Native's flex container, in which the browser lays out all items again whenever one is added.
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
