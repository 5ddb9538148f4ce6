import type { ReactNode } from "react";
import type { LabelProps } from "../style/look";
import { isBareText } from "./bare-text";
import { Text } from "./text";

/** Draws bare text inside a view in the view's label style: a phone can't draw it otherwise. */
export function withLabel(children: ReactNode, label: LabelProps | undefined): ReactNode {
  return isBareText(children) ? <Text {...label}>{children}</Text> : children;
}
