import type { StyleProp, ViewStyle } from "react-native";

/** Empty: React Native's defaults are fine, because phones scroll independently of rendering. */
export const listSteps = {};

export const listContent = (
  style: StyleProp<ViewStyle>,
  _isHorizontal: boolean,
): StyleProp<ViewStyle> => style;
