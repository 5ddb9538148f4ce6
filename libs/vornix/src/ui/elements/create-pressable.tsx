import { type ReactNode, type Ref, useState } from "react";
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  Platform,
  type View,
} from "react-native";
import { defineElement, type ElementKind } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { States } from "../style/states";
import type { KitProps } from "../style/style-types";
import type { ComponentKey, ComponentTheme } from "../style/theme-types";
import { followStates } from "./follow-states";
import { usePressArea } from "./use-press-area";
import { withLabel } from "./with-label";
import { withVoice } from "./with-voice";

export interface PressableProps
  extends KitProps,
    Omit<NativePressableProps, keyof KitProps | "children"> {
  ref?: Ref<View>;
  children?: ReactNode;
  /** States that the owner knows, such as "expanded"; those of the touch come by themselves. */
  states?: States;
  /** On a web page: where it leads. It is a link there, not a button. */
  href?: string;
  hrefAttrs?: { target?: string; download?: string; rel?: string };
  /** On a web page: `{ linkInfo: "…" }` is written there as `data-link-info="…"`. */
  dataSet?: Readonly<Record<string, string | undefined>>;
}

const isBrowser = Platform.OS === "web";

const pressProps = [
  "android_ripple",
  "dataSet",
  "delayLongPress",
  "href",
  "hrefAttrs",
  "pressRetentionOffset",
];

function usePressable(kind: ElementKind, props: PressableProps): ReactNode {
  const [touched, setTouched] = useState(0);
  const element = useElement(kind, props, touched | (props.states ?? 0));
  followStates(element, setTouched);
  const { native, style, fill, label } = element;
  const isButton = props.onPress || kind.key === "Button";
  if (props.accessible === false && !props.accessibilityRole) native.tabIndex ??= -1;
  else if (isButton && !props.accessibilityRole) native.role ??= props.href ? "link" : "button";
  // Browsers know no buttons that are pictures.
  if (isBrowser && props.accessibilityRole === "imagebutton") native.role = "button";
  return (
    <NativePressable {...usePressArea(element)} style={style}>
      {fill}
      {withVoice(withLabel(props.children, label), native)}
    </NativePressable>
  );
}

/** Makes an area that can be pressed, with a theme key and a default look of its own. */
export function createPressable(key: ComponentKey, look?: ComponentTheme) {
  const kind = defineElement(key, "view", look, pressProps);
  return Object.assign((props: PressableProps) => usePressable(kind, props), { displayName: key });
}
