import { StyleSheet, type TextStyle } from "react-native";

/** Styles that belong to the content container of a scroll view. */
export const contentStyles =
  /^(padding|alignItems|justifyContent|flexDirection|flexWrap|.*[gG]ap$)/;

/** Splits a style into the properties whose names match `isInner`, and the others. */
export function splitStyle(style: object, isInner: RegExp): { outer: TextStyle; inner: TextStyle } {
  const outer: Record<string, unknown> = {};
  const inner: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(StyleSheet.flatten(style))) {
    (isInner.test(name) ? inner : outer)[name] = value;
  }
  return { outer, inner };
}
