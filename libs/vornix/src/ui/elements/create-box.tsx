import type { ReactNode, Ref } from "react";
import { View as NativeView, type ViewProps as NativeViewProps } from "react-native";
import { defineElement, type ElementKind } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps, OwnVariant, VariantName } from "../style/style-types";
import type { ComponentKey, ComponentTheme } from "../style/theme-types";
import { withAnnouncement } from "./with-announcement";
import { withLabel } from "./with-label";

export interface BoxProps extends KitProps, Omit<NativeViewProps, keyof KitProps> {
  ref?: Ref<NativeView>;
}

function useBox(kind: ElementKind, props: BoxProps): ReactNode {
  const { native, style, fill, label } = useElement(kind, props);
  const children = withAnnouncement(withLabel(props.children, label), native);
  native.children = children;
  if (!fill) return <NativeView {...native} style={style} />;
  return (
    <NativeView {...native} style={style}>
      {fill}
      {children}
    </NativeView>
  );
}

/** Creates a container component with its own key in the theme. */
export function createBox<Key extends ComponentKey>(key: Key, look?: ComponentTheme) {
  const kind = defineElement(key, "view", look);
  return Object.assign(
    <Name extends VariantName>(props: BoxProps & OwnVariant<Key, Name>) => useBox(kind, props),
    { displayName: key as string },
  );
}
