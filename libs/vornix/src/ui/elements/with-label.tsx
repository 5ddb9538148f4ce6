import type { ReactNode } from "react";
import type { LabelProps } from "../style/look";
import { isBareText } from "./bare-text";
import { Text } from "./text";

/**
 * Wraps bare text in a `Text` with the view's label style, because phones can't render text
 * directly in a view.
 */
export function withLabel(children: ReactNode, label: LabelProps | undefined): ReactNode {
  return isBareText(children) ? <Text {...label}>{children}</Text> : children;
}
