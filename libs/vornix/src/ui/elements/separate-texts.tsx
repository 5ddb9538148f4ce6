import { Children, type ReactNode } from "react";
import { Text as NativeText, Platform } from "react-native";
import { isBareText, isText } from "./bare-text";

/**
 * On web pages, gives each text between elements an element of its own. When a browser translates
 * the page, it replaces the text nodes, and React fails to change or remove those it has created.
 * It can always replace the whole content of an element.
 */
export function separateTexts(children: ReactNode): ReactNode {
  if (Platform.OS !== "web" || !Array.isArray(children)) return children;
  if (isBareText(children)) return children.filter(isText).join("");
  return Children.map(children, (child) =>
    isText(child) ? <NativeText>{child}</NativeText> : child,
  );
}
