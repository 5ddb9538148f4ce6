import type { Ref } from "react";
import { View as NativeView, type ViewProps as NativeViewProps } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import type { ComponentKey, ComponentTheme } from "../style/theme-types";
import { withLabel } from "./with-label";

export interface BoxProps extends KitProps, Omit<NativeViewProps, keyof KitProps> {
  ref?: Ref<NativeView>;
}

/** Makes a plain container with a theme key and a default look of its own. */
export function createBox(key: ComponentKey, look?: ComponentTheme) {
  const kind = defineElement(key, "view", look);
  function Box(props: BoxProps) {
    const { native, style, fill, label } = useElement(kind, props);
    native.children = withLabel(props.children, label);
    if (!fill) return <NativeView {...native} style={style} />;
    return (
      <NativeView {...native} style={style}>
        {fill}
        {native.children as React.ReactNode}
      </NativeView>
    );
  }
  Box.displayName = key;
  return Box;
}
