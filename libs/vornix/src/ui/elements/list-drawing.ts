import type { StyleProp, ViewStyle } from "react-native";

/** Phones scroll apart from what the app draws, so React Native's own ways suit them. */
export const listSteps = {};

export const listContent = (
  style: StyleProp<ViewStyle>,
  _isHorizontal: boolean,
): StyleProp<ViewStyle> => style;
