import type { Ref } from "react";
import {
  ScrollView as NativeScrollView,
  type ScrollViewProps as NativeScrollViewProps,
} from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";
import { scrollProps } from "./scroll-props";

const kind = defineElement("ScrollView", "view", {}, scrollProps);

export interface ScrollViewProps extends KitProps, Omit<NativeScrollViewProps, keyof KitProps> {
  ref?: Ref<NativeScrollView>;
}

export function ScrollView(props: ScrollViewProps) {
  const { native, style } = useElement(kind, props);
  return <NativeScrollView {...native} style={style} />;
}
