import { StyleSheet, type TextStyle } from "react-native";

/** Divides an element's style between its outer view and the one inside that holds the content. */
export function splitStyle(style: object, isInner: RegExp): { outer: TextStyle; inner: TextStyle } {
  const outer: Record<string, unknown> = {};
  const inner: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(StyleSheet.flatten(style))) {
    (isInner.test(name) ? inner : outer)[name] = value;
  }
  return { outer, inner };
}
