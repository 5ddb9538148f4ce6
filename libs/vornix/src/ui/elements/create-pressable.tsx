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
import type { KitProps, OwnVariant, VariantName } from "../style/style-types";
import type { ComponentKey, ComponentTheme } from "../style/theme-types";
import { followStates } from "./follow-states";
import { usePressArea } from "./use-press-area";
import { withAnnouncement } from "./with-announcement";
import { withLabel } from "./with-label";

export interface PressableProps
  extends KitProps,
    Omit<NativePressableProps, keyof KitProps | "children"> {
  ref?: Ref<View>;
  children?: ReactNode;
  /** States such as `State.expanded`. Press, hover and focus are added automatically. */
  states?: States;
  /** A link's URL, for browsers. */
  href?: string;
  hrefAttrs?: { target?: string; download?: string; rel?: string };
  /** Web only: data attributes. `{ linkInfo: "…" }` becomes `data-link-info="…"`. */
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
  // Browsers have no role for image buttons.
  if (isBrowser && props.accessibilityRole === "imagebutton") native.role = "button";
  return (
    <NativePressable {...usePressArea(element)} style={style}>
      {fill}
      {withAnnouncement(withLabel(props.children, label), native)}
    </NativePressable>
  );
}

/** Creates a pressable component with its own key in the theme. */
export function createPressable<Key extends ComponentKey>(key: Key, look?: ComponentTheme) {
  const kind = defineElement(key, "view", look, pressProps);
  return Object.assign(
    <Name extends VariantName>(props: PressableProps & OwnVariant<Key, Name>) =>
      usePressable(kind, props),
    { displayName: key as string },
  );
}
