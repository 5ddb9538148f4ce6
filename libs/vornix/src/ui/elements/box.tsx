import type { Ref } from "react";
import { View as NativeView, type ViewProps as NativeViewProps } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

const kind = defineElement("Box", "view");

export interface BoxProps extends KitProps, Omit<NativeViewProps, keyof KitProps> {
  ref?: Ref<NativeView>;
}

export function Box({ ref, ...props }: BoxProps) {
  const { native, style, fill } = useElement(kind, props);
  return (
    <NativeView ref={ref} {...native} style={style}>
      {fill}
      {props.children}
    </NativeView>
  );
}
