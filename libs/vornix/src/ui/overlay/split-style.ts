import { StyleSheet, type TextStyle } from "react-native";

/** What places the content inside an area that scrolls. */
export const contentStyles =
  /^(padding|alignItems|justifyContent|flexDirection|flexWrap|.*[gG]ap$)/;

/** Divides an element's style between its outer view and the one inside that holds the content. */
export function splitStyle(style: object, isInner: RegExp): { outer: TextStyle; inner: TextStyle } {
  const outer: Record<string, unknown> = {};
  const inner: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(StyleSheet.flatten(style))) {
    (isInner.test(name) ? inner : outer)[name] = value;
  }
  return { outer, inner };
}
